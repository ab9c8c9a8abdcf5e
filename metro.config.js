const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** A bundle keeps whatever a package exports. Nobody here asks for these. */
const UNUSED = [
  // Error texts in fifty languages, a compiler of schemas, schemas made from JSON.
  { in: /[\\/]zod[\\/]v4[\\/]/, names: ["../locales/index.js", "./compile.js", "./from-json-schema.js"] },
  // Recordings of web pages.
  { in: /[\\/]@sentry[\\/]/, names: ["@sentry-internal/replay", "@sentry-internal/replay-canvas"] },
  // A toolbar over the keyboard, chats, views that lie over it.
  {
    in: /[\\/]react-native-keyboard-controller[\\/]src[\\/]/,
    names: ["./KeyboardToolbar", "./KeyboardStickyView", "./KeyboardChatScrollView", "./views"],
  },
];
const isUnused = (name, from) => UNUSED.some((part) => part.names.includes(name) && part.in.test(from));

/** It comes as a module and as a script. Who imports it differs in which they ask for, and the bundle would hold both. */
const FORMS = "react-hook-form";

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(name, context.originModulePath)) return { type: "empty" };
  const request = name === FORMS ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(request, name, platform);
};

module.exports = config;
