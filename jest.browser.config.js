/** Tests in a real browser, against the app's browser build and a sample gateway of their own. */
module.exports = {
  roots: ['<rootDir>/tests'],
  testEnvironment: 'node',
  testTimeout: 60_000,
  maxWorkers: 4,
  globalSetup: '<rootDir>/tests/buildApp.ts',
};
