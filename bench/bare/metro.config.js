const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');
const app = require('../../metro.config');

const root = path.join(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;
