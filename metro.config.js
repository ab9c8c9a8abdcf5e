const path = require("node:path");

const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

/** Settings are written into the files that the bundler keeps for its next run. Other settings need others. */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
config.cacheVersion = JSON.stringify(settings.sort());

/** A bundle keeps whatever a package exports. Nobody here asks for these. */
const UNUSED = [
  // Error texts in fifty languages, a compiler of schemas, schemas made from JSON.
  { in: /[\\/]zod[\\/]v4[\\/]/, names: ["../locales/index.js", "./compile.js", "./from-json-schema.js"] },
  // Recordings of web pages, forms for opinions.
  {
    in: /[\\/]@sentry[\\/]/,
    names: [
      "@sentry-internal/replay",
      "@sentry-internal/replay-canvas",
      "@sentry-internal/feedback",
      "./feedbackAsync.js",
      "./feedbackSync.js",
    ],
  },
  {
    in: /[\\/]@sentry[\\/]react-native[\\/]dist[\\/]js[\\/](feedback[\\/]|index\.js$)/,
    names: ["", "/feedback"].flatMap((folder) =>
      ["branding", "icons", "FeedbackButton", "FeedbackWidget", "ScreenshotButton"].map(
        (file) => `.${folder}/${file}`,
      ),
    ),
  },
  // Profiles and speed of web pages.
  {
    in: /[\\/]@sentry[\\/]browser[\\/].*[\\/]index\.js$/,
    names: ["./profiling/index.js", "./profiling/integration.js", "./tracing/browserTracingIntegration.js"],
  },
  {
    in: /[\\/]@sentry-internal[\\/]browser-utils[\\/].*[\\/]index\.js$/,
    names: ["browserMetrics", "elementTiming", "inp"].map((file) => `./metrics/${file}.js`),
  },
  // Watchers of language models, their tools and a database.
  {
    in: /[\\/]@sentry[\\/]core[\\/]build[\\/]esm[\\/]index\.js$/,
    names: [
      "./integrations/mcp-server/index.js",
      "./integrations/supabase.js",
      ...["anthropic-ai", "google-genai", "langchain", "langgraph", "openai", "vercel-ai"].flatMap((kit) =>
        ["constants", "index", "utils"].map((file) => `./tracing/${kit}/${file}.js`),
      ),
    ],
  },
  // Buttons of Android's own in headers; ours are drawn by the design system.
  {
    in: /[\\/]expo-router[\\/]/,
    names: ["@expo/ui/jetpack-compose", "@expo/ui/jetpack-compose/modifiers"],
  },
  // A toolbar over the keyboard, chats, views that lie over it.
  {
    in: /[\\/]react-native-keyboard-controller[\\/]src[\\/]/,
    names: ["./KeyboardToolbar", "./KeyboardStickyView", "./KeyboardChatScrollView", "./views"],
  },
  // Numbers found in texts, or written while they are typed: masks do that here.
  {
    in: /[\\/]libphonenumber-js[\\/](index\.js|core[\\/]index\.js)$/,
    names: ["./min/exports", "../es6", "../es6/legacy", "./index.es6.exports"].flatMap((folder) =>
      [
        "AsYouType",
        "AsYouTypeFormatter",
        "findNumbers",
        "findPhoneNumbers",
        "findPhoneNumbersInText",
        "formatIncompletePhoneNumber",
        "PhoneNumberMatcher",
        "PhoneNumberSearch",
        "searchNumbers",
        "searchPhoneNumbers",
        "searchPhoneNumbersInText",
      ].map((file) => `${folder}/${file}.js`),
    ),
  },
  // Ways to appear and go that nobody chooses: things here fade.
  {
    in: /[\\/]react-native-reanimated[\\/]src[\\/]layoutReanimation[\\/]defaultAnimations[\\/]/,
    names: ["Bounce", "Flip", "Lightspeed", "Pinwheel", "Roll", "Rotate", "Slide", "Stretch", "Zoom"].map(
      (kind) => `./${kind}`,
    ),
  },
];
const isUnused = (name, from) => UNUSED.some((part) => part.names.includes(name) && part.in.test(from));

/** They come as modules and as scripts. Who imports them differs in which they ask for, and the bundle would hold both. */
const ONE_COPY = /^(react-hook-form|date-fns|@sentry\/core)(\/|$)/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(name, context.originModulePath)) return { type: "empty" };
  const request = ONE_COPY.test(name) ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(request, name, platform);
};

/**
 * What a file imports loads when it is first used, which halves what a phone runs before its first screen. Not so in
 * the project's own files: stores must read what the device keeps, and the plural rules be there before the first
 * text. These only hold functions and wait, too; of the first tab's two screens only the one that shows is loaded.
 */
const WAITING =
  /[\\/]src[\\/](api|queries|hooks|i18n[\\/]dates\.ts$|screens[\\/]search[\\/]SearchRoute\.tsx$)/;
/** The bundler asks whether a file is "in" this list. */
const eagerFiles = new Proxy(
  {},
  {
    has: (_list, file) =>
      !String(file).includes(`${path.sep}node_modules${path.sep}`) && !WAITING.test(String(file)),
  },
);

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList: eagerFiles } },
});

module.exports = config;
