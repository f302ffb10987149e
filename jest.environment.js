const {setFlagsFromString} = require('node:v8');
const {runInNewContext} = require('node:vm');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

// Jest gives a worker half a second to end, and freeing all its memory takes longer. So each test file frees its own, and
// once nothing runs any more the worker leaves without freeing the rest: that is what `exit` does within its own event. One
// in which a test has left something running stays, and Jest says so.
if (process.argv[1].includes('jest-worker')) process.once('exit', () => process.exit());

module.exports = class extends ReactNativeEnvironment {
  async teardown() {
    await super.teardown();
    collectGarbage();
  }
};
