import {isNewerVersion} from './appVersions';

test.each([
  ['1.2.3', '1.2.4', true],
  ['1.2.3', '1.2.3', false],
  ['1.9.9', '1.10.0', true],
  ['1.10.0', '1.9.9', false],
  ['1.2', '1.2.1', true],
  ['1.2.1', '1.2', false],
  ['1.beta.1', '1.0.2', true],
])('installed %s, offered %s: newer is %s', (installed, offered, isNewer) => {
  expect(isNewerVersion(installed, offered)).toBe(isNewer);
});
