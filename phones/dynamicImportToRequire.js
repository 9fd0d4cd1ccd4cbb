/** Tests have no bundle to fetch a screen from: what the app imports later is required. */
module.exports = ({ template, types }) => {
  const load = template.expression("Promise.resolve().then(() => require(MODULE))");
  return {
    visitor: {
      CallExpression(path) {
        if (types.isImport(path.node.callee)) path.replaceWith(load({ MODULE: path.node.arguments[0] }));
      },
    },
  };
};
