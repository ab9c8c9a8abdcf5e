const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");
const prettier = require("eslint-config-prettier/flat");

/** The layers of src, lowest first: each looks only into those before it. See docs/architecture.md. */
const LAYERS = [
  "platform",
  "api",
  "i18n",
  "design-system",
  "constants",
  "markets",
  "errors",
  "stores",
  "vendors",
  "analytics",
  "queries",
  "services",
  "hooks",
  "components",
  "screens",
  "start-up",
];
/** These have nothing to draw. */
const WITHOUT_LOOKS = ["markets", "errors", "stores", "vendors", "analytics"];

function layersAbove(layer) {
  const above = LAYERS.slice(LAYERS.indexOf(layer) + 1);
  return WITHOUT_LOOKS.includes(layer) ? [...above, "design-system"] : above;
}

const BARRELS = ["@/hooks", "@/queries", "@/hooks/index", "@/queries/index"];

const noModal = {
  name: "react-native",
  importNames: ["Modal"],
  message: "Sheets, pages and alerts are drawn by one host: use design-system/modals.",
};

const oneKeyboard = {
  name: "react-native",
  importNames: ["KeyboardAvoidingView"],
  message: "It does nothing on Android beside the app's own: use platform/keyboard, or a FormPage.",
};

const onePressable = {
  name: "react-native",
  importNames: ["Pressable"],
  message: "Screen readers need more of it: use design-system/buttons.",
};

const phoneTests = {
  name: "@testing-library/react-native",
  message: "Tests of src draw browser pages with @testing-library/react; this one is for phone/.",
};

function importRule(patterns, paths) {
  const everywhere = [noModal, oneKeyboard, onePressable];
  return { "no-restricted-imports": ["error", { patterns, paths: [...everywhere, ...paths] }] };
}

const barrelPaths = BARRELS.map((name) => ({ name, message: "Only screens import from a barrel." }));

const formObjects = "[key.name=/^(touchedFields|dirtyFields)$/]";
const formState = {
  selector: `MemberExpression${formObjects.replace("key", "property")}, ObjectPattern > Property${formObjects}`,
  message:
    "The form changes this object in place: ask getFieldState(name, formState). See docs/add-a-form.md.",
};

const scrollThrottle = {
  selector: 'JSXAttribute[name.name="scrollEventThrottle"] Literal[value>16]',
  message: "Android then leaves out where the list comes to rest: 16 is the highest that doesn't.",
};

/**
 * TypeScript knows what is global, scripts need a list. The rule on import cycles writes the list out at every import that it
 * follows, which took most of its time.
 */
const globalsForScripts = expo.flatMap(
  ({ languageOptions: { globals, ...languageOptions } = {}, ...config }) => [
    { ...config, languageOptions },
    { files: config.files ?? ["**/*.{js,mjs}"], languageOptions: globals ? { globals } : {} },
  ],
);

module.exports = defineConfig([
  { ignores: ["dist/**", "node_modules/**", ".expo/**", "android/**", "ios/**"] },
  ...globalsForScripts,
  prettier,
  {
    settings: { "import/resolver": { typescript: { project: "tsconfig.browser.json" } } },
    rules: {
      "import/no-cycle": ["error", { ignoreExternal: true }],
      "import/order": [
        "error",
        {
          groups: ["builtin", "external", "internal", "parent", "sibling", "index"],
          pathGroups: [{ pattern: "{@,@backend}/**", group: "internal" }],
          alphabetize: { order: "asc", caseInsensitive: true },
        },
      ],
      // Modules that load only where they are needed, and kits that tests load anew.
      "@typescript-eslint/no-require-imports": "off",
      "no-restricted-syntax": ["error", formState, scrollThrottle],
      ...importRule([], []),
    },
  },
  {
    files: ["**/*.{ts,tsx}"],
    rules: { "@typescript-eslint/consistent-type-definitions": "error" },
  },
  { files: ["scripts/**"], languageOptions: { globals: { Buffer: "readonly", process: "readonly" } } },
  { files: ["src/**"], ignores: ["src/screens/**"], rules: importRule([], barrelPaths) },
  // Screens alone may import from a barrel, and start-up, above them, looks into every layer.
  ...LAYERS.filter((layer) => layer !== "start-up").map((layer) => ({
    files: [`src/${layer}/**`],
    rules: importRule(
      [
        {
          group: layersAbove(layer).map((other) => `@/${other}/**`),
          message: `${layer} stands below these layers.`,
        },
      ],
      layer === "screens" ? [phoneTests] : [phoneTests, ...barrelPaths],
    ),
  })),
]);
