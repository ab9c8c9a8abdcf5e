const resolveReactNative = require("@react-native/jest-preset/jest/resolver");
const resolveWorklets = require("react-native-worklets/jest/resolver");

/** React Native's own rules; animations take the script that runs without their native part. */
module.exports = (request, options) =>
  resolveReactNative(request, {
    ...options,
    defaultResolver: (inner, rules) =>
      resolveWorklets(inner, { ...rules, defaultResolver: options.defaultResolver }),
  });
