/** Tests have no bundler that fetches the late parts of the app. */
const requireLateParts = ({ template }) => {
  const required = template.expression("Promise.resolve().then(() => require(%%path%%))");
  return {
    visitor: {
      CallExpression(call) {
        const { callee, arguments: sources } = call.node;
        if (callee.type === "Import") call.replaceWith(required({ path: sources[0] }));
      },
    },
  };
};

module.exports = (api) => ({
  presets: ["babel-preset-expo"],
  plugins: api.env("test") ? [requireLateParts] : [],
});
