/** Code that a test hands to the page runs there as it stands, so nothing but types and imports is transformed. */
const asWritten = {
  configFile: false,
  presets: ['@babel/preset-typescript'],
  plugins: ['@babel/plugin-transform-modules-commonjs'],
};

/** Tests in a real browser, against the app's browser build and a sample gateway of their own. */
module.exports = {
  roots: ['<rootDir>/tests'],
  testEnvironment: 'node',
  testTimeout: 120_000,
  maxWorkers: 4,
  globalSetup: '<rootDir>/tests/buildApp.ts',
  transform: {'\\.tsx?$': ['babel-jest', asWritten]},
};
