const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");
const prettier = require("eslint-config-prettier/flat");

/** The rooms of src, lowest first: each looks only into those before it. See docs/architecture.md. */
const ROOMS = [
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

function roomsAbove(room) {
  const above = ROOMS.slice(ROOMS.indexOf(room) + 1);
  return WITHOUT_LOOKS.includes(room) ? [...above, "design-system"] : above;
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

/** A choice's results, and what stands in for an absent value; also under a type assertion. */
const choices = ["ConditionalExpression", "AssignmentPattern"];
const chosen = [
  ...choices,
  ...choices.map((choice) => `${choice} > :matches(TSAsExpression, TSSatisfiesExpression)`),
];
const chosenRecord = `:matches(${chosen.join(", ")}) > :matches(ObjectExpression, ArrayExpression)`;
const waitingChoice = {
  create(context) {
    /** How many such records the code stands in, for each function around it: what a function waits for is its own. */
    const depths = [0];
    return {
      ":function": () => depths.push(0),
      ":function:exit": () => depths.pop(),
      [chosenRecord]: () => depths.push(depths.pop() + 1),
      [`:matches(${chosenRecord}):exit`]: () => depths.push(depths.pop() - 1),
      AwaitExpression(node) {
        if (depths.at(-1) === 0) return;
        const message =
          "The phones' script engine makes an empty record of it, or a number: wait first, in a line of its own.";
        context.report({ node, message });
      },
    };
  },
};

module.exports = defineConfig([
  { ignores: ["dist/**", "node_modules/**", ".expo/**", "android/**", "ios/**"] },
  expo,
  prettier,
  {
    settings: { "import/resolver": { typescript: { project: "tsconfig.json" } } },
    plugins: { zelmor: { rules: { "waiting-choice": waitingChoice } } },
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
      "zelmor/waiting-choice": "error",
      ...importRule([], []),
    },
  },
  {
    files: ["**/*.{ts,tsx}"],
    rules: { "@typescript-eslint/consistent-type-definitions": "error" },
  },
  { files: ["scripts/**"], languageOptions: { globals: { Buffer: "readonly", process: "readonly" } } },
  { files: ["src/**"], ignores: ["src/screens/**"], rules: importRule([], barrelPaths) },
  // Screens alone may import from a barrel, and start-up, above them, looks into every room.
  ...ROOMS.filter((room) => room !== "start-up").map((room) => ({
    files: [`src/${room}/**`],
    rules: importRule(
      [
        {
          group: roomsAbove(room).map((other) => `@/${other}/**`),
          message: `${room} stands below these rooms.`,
        },
      ],
      room === "screens" ? [phoneTests] : [phoneTests, ...barrelPaths],
    ),
  })),
]);
