/**
 * How long the testing libraries look for what they are to find: a busy machine is no fault of a test. Runs once the
 * tests' own functions are there, since a library that is loaded earlier never cleans up between tests.
 */
const library =
  process.env.EXPO_OS === "web" ? require("@testing-library/dom") : require("@testing-library/react-native");
library.configure({ asyncUtilTimeout: 10_000 });
