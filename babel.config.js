/** Node runs the tests as classic scripts, in which `import()` has to become a promise of `require`. */
function dynamicImportToRequire({ template }) {
  const build = template.expression("Promise.resolve().then(() => require(SOURCE))");
  return {
    visitor: {
      Import(path) {
        path.parentPath.replaceWith(build({ SOURCE: path.parent.arguments[0] }));
      },
    },
  };
}

module.exports = function (api) {
  const isTest = api.env("test");
  return { presets: ["babel-preset-expo"], plugins: isTest ? [dynamicImportToRequire] : [] };
};
