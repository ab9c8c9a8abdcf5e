/** Jest runs the browser's files (`index.ts`); a kit's calls are tested by importing its `index.native` by name. */
module.exports = {
  preset: "jest-expo/web",
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/e2e/", "/android/", "/ios/"],
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/src/$1",
    "^@backend/(.*)$": "<rootDir>/backend/$1",
  },
};
