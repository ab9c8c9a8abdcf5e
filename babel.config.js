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

/** A bundle keeps all that an imported file exports, and "date-fns" exports everything: each function has its own file. */
function dateFnsByFunction({ types }) {
  const fromOwnFile = (specifier) =>
    types.importDeclaration([specifier], types.stringLiteral(`date-fns/${specifier.imported.name}`));
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node;
        if (source.value !== "date-fns" || importKind === "type") return;
        path.replaceWithMultiple(
          specifiers.filter((specifier) => specifier.importKind !== "type").map(fromOwnFile),
        );
      },
    },
  };
}

module.exports = function (api) {
  const isTest = api.env("test");
  return {
    presets: ["babel-preset-expo"],
    plugins: [dateFnsByFunction, ...(isTest ? [dynamicImportToRequire] : [])],
  };
};
