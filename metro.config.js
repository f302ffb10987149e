const {createHash} = require('node:crypto');
const {getDefaultConfig} = require('expo/metro-config');
const buildSettings = require('./build-settings');

const config = getDefaultConfig(__dirname);

// A module runs when its first export is used: pages and their libraries cost nothing at the start.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

// The settings are written into the transformed code, so another value needs a cache of its own.
config.cacheVersion = createHash('sha1').update(JSON.stringify(buildSettings.values())).digest('hex');

module.exports = config;
