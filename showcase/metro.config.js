const config = require('../metro.config');

// The same bundler as the app's, except that the page starts with the showcase in place of the app.
const {rewriteRequestUrl} = config.server;
config.server = {
  ...config.server,
  rewriteRequestUrl: url =>
    rewriteRequestUrl(url).replace(/\/src\/app\/entry(\.tsx?)?\.bundle/, '/showcase/entry.bundle'),
};

module.exports = config;
