/** Jest has no bundler that loads a file late: there `import()` becomes a `require` that settles a moment later. */
const lateRequires = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(build({ PATH: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = function config(api) {
  const isTest = api.env('test');
  return { presets: ['babel-preset-expo'], plugins: isTest ? [lateRequires] : [] };
};
