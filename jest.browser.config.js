/** Tests in a real browser, against the app's browser build and a sample gateway of their own. */
module.exports = {
  rootDir: 'tests',
  testEnvironment: 'node',
  testTimeout: 60_000,
  maxWorkers: 4,
  globalSetup: './buildApp.ts',
  transform: {'\\.tsx?$': ['babel-jest', {configFile: '../babel.config.js'}]},
};
