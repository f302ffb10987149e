const preset = require('jest-expo/jest-preset');

// The tests read Chinese, whichever language the next build is for.
process.env.LANGUAGE = 'zh-CN';

/** Packages that ship modern modules, which jest must transform. */
const MODERN =
  'mobx|mobx-react-lite|@noble/ciphers|htmlparser2|domhandler|domutils|domelementtype|dom-serializer|entities';

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/jest.environment.js',
  // The first run on a new machine compiles everything on the way.
  testTimeout: 30_000,
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/sample-gateway/**/*.test.ts'],
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1'},
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!(${MODERN})/|`),
  ),
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.ts'],
};
