const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** zod's error texts in fifty languages: the app has its own texts, and a bundle keeps whatever a package exports. */
const isZodTranslations = (name, from) => name === "../locales/index.js" && /[\\/]zod[\\/]/.test(from);

config.resolver.resolveRequest = (context, name, platform) =>
  isZodTranslations(name, context.originModulePath)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
