/** Babel plugin that replaces `import()` with `require()`, because Jest can't run dynamic imports. */
module.exports = ({ template, types }) => {
  const createRequire = template.expression("Promise.resolve().then(() => require(MODULE))");
  return {
    visitor: {
      CallExpression(path) {
        if (types.isImport(path.node.callee)) path.replaceWith(createRequire({ MODULE: path.node.arguments[0] }));
      },
    },
  };
};
