const {createHash} = require('node:crypto');
const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');
const buildSettings = require('./bundler/buildSettings');
const {codeInStages} = require('./bundler/codeInStages');
const {kitIndex} = require('./bundler/directKitImports');

const config = getDefaultConfig(__dirname);

// A module runs when its first export is used: pages and their libraries cost nothing at the start.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

config.transformer.asyncRequireModulePath = require.resolve('./bundler/importCode');

// Texts stay as they are written; escaped, each Chinese character takes six bytes in place of three.
config.transformer.minifierConfig.output = {...config.transformer.minifierConfig.output, ascii_only: false};

// What the browser loads behind the splash page: the frame of the app, the main tabs with the mall's home, the rest.
const STAGES = [['src/app/startApp.ts'], ['src/app/BottomNavigation', 'src/views/MallHome']];
const stages = STAGES.map(places => places.map(place => path.join(__dirname, place)));
config.serializer.customSerializer = codeInStages(config.serializer.customSerializer, stages);

// Both are written into the transformed code, so that a change needs a cache of its own.
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([buildSettings.values(), kitIndex]))
  .digest('hex');

module.exports = config;
