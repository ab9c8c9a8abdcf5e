/** Jest runs the browser's files (`index.ts`); a kit's calls are tested by importing its `index.native` by name. */

/** Packages that ship modern modules only and go through Babel. */
const modernPackages = [
  "((jest-)?react-native|@react-native(-community)?)",
  "expo(nent)?",
  "@expo(nent)?/.*",
  "@expo-google-fonts/.*",
  "react-navigation",
  "@react-navigation/.*",
  "@sentry/react-native",
  "native-base",
  "react-native-svg",
  "standard-navigation",
  "intl-messageformat",
  "@formatjs",
  "@gorhom",
  "@shopify/flash-list",
  "@kameleoon",
  "@adyen",
  "@braze",
  "supercluster",
  "kdbush",
  "maplibre-gl",
  "cookie/",
];

module.exports = {
  preset: "jest-expo/web",
  setupFiles: ["<rootDir>/jest.setup.js"],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/e2e/", "/android/", "/ios/"],
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm|${modernPackages.join("|")}))`],
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/src/$1",
    "^@backend/(.*)$": "<rootDir>/backend/$1",
  },
};
