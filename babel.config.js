const buildSettings = require('./bundler/buildSettings');
const {directKitImports} = require('./bundler/directKitImports');

// Writes the build settings into the code, so that the phone needs no environment and the bundler drops
// what a setting switches off (the texts of the other languages, for one).
function inlineBuildSettings({types}) {
  return {
    visitor: {
      MemberExpression(path) {
        if (!path.get('object').matchesPattern('process.env')) return;
        const name = path.node.property.name;
        if (!buildSettings.names.includes(name)) return;
        const value = process.env[name];
        path.replaceWith(value === undefined ? types.identifier('undefined') : types.stringLiteral(value));
      },
    },
  };
}

module.exports = api => {
  api.cache.using(() => JSON.stringify(buildSettings.values()));
  return {
    presets: ['babel-preset-expo'],
    plugins: [inlineBuildSettings, directKitImports],
    // Jest can't load a page's code later, as the bundler does; there `import()` is a plain require.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
