const { defineConfig } = require("eslint/config");
const expo = require("eslint-config-expo/flat");
const prettier = require("eslint-config-prettier/flat");

/** Rooms of src that a room must not look into. Arrows go one way; see docs/architecture.md. */
const FORBIDDEN = {
  platform: [
    "api",
    "queries",
    "services",
    "stores",
    "components",
    "screens",
    "hooks",
    "start-up",
    "design-system",
    "analytics",
  ],
  constants: [
    "api",
    "queries",
    "services",
    "stores",
    "components",
    "screens",
    "hooks",
    "start-up",
    "analytics",
  ],
  errors: ["queries", "services", "stores", "components", "screens", "hooks", "start-up", "design-system"],
  i18n: ["queries", "services", "stores", "components", "screens", "hooks", "start-up", "design-system"],
  api: [
    "queries",
    "services",
    "stores",
    "components",
    "screens",
    "hooks",
    "start-up",
    "design-system",
    "analytics",
  ],
  "design-system": ["queries", "services", "stores", "components", "screens", "hooks", "start-up", "api"],
  stores: ["queries", "components", "screens", "hooks", "start-up", "design-system"],
  analytics: ["components", "screens", "hooks", "start-up", "queries"],
  services: ["components", "screens", "hooks", "start-up"],
  queries: ["components", "screens", "hooks", "start-up"],
  hooks: ["components", "screens", "start-up"],
  components: ["screens", "start-up"],
};

const BARRELS = ["@/hooks", "@/queries", "@/hooks/index", "@/queries/index"];

const noModal = {
  name: "react-native",
  importNames: ["Modal"],
  message: "Sheets, pages and alerts are drawn by one host: use design-system/modals.",
};

function importRule(patterns, paths) {
  return { "no-restricted-imports": ["error", { patterns, paths: [noModal, ...paths] }] };
}

const barrelPaths = BARRELS.map((name) => ({ name, message: "Only screens import from a barrel." }));

const formObjects = "[key.name=/^(touchedFields|dirtyFields)$/]";
const formState = {
  selector: `MemberExpression${formObjects.replace("key", "property")}, ObjectPattern > Property${formObjects}`,
  message:
    "The form changes this object in place: ask getFieldState(name, formState). See docs/add-a-form.md.",
};

module.exports = defineConfig([
  { ignores: ["dist/**", "node_modules/**", ".expo/**", "android/**", "ios/**"] },
  expo,
  prettier,
  {
    settings: { "import/resolver": { typescript: { project: "tsconfig.json" } } },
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
      "no-restricted-syntax": ["error", formState],
      ...importRule([], []),
    },
  },
  {
    files: ["**/*.{ts,tsx}"],
    rules: { "@typescript-eslint/consistent-type-definitions": "error" },
  },
  { files: ["scripts/**"], languageOptions: { globals: { Buffer: "readonly", process: "readonly" } } },
  { files: ["src/**"], ignores: ["src/screens/**"], rules: importRule([], barrelPaths) },
  ...Object.entries(FORBIDDEN).map(([room, others]) => ({
    files: [`src/${room}/**`],
    rules: importRule(
      [{ group: others.map((other) => `@/${other}/**`), message: `${room} stands below these rooms.` }],
      barrelPaths,
    ),
  })),
]);
