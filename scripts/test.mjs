// Every check: types, lint and format, unit and component tests, tests in a real browser.
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {ensureInstalled, run} from './project.mjs';

await ensureInstalled();
let passed = 0;
let failed = 0;

async function check(command, args) {
  if ((await run(command, args)) === 0) passed++;
  else failed++;
}

async function tests(config) {
  const folder = mkdtempSync(join(tmpdir(), 'tests-'));
  const file = join(folder, 'results.json');
  const code = await run('jest', ['--config', config, '--json', '--outputFile', file]);
  try {
    const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites} = JSON.parse(
      readFileSync(file, 'utf8'),
    );
    passed += numPassedTests;
    failed += numFailedTests + numRuntimeErrorTestSuites;
    if (code !== 0 && !numFailedTests && !numRuntimeErrorTestSuites) failed++;
  } catch {
    // The runner ended before it could say anything.
    failed++;
  }
  rmSync(folder, {recursive: true});
}

await check('tsc', ['--noEmit']);
await check('biome', ['ci', '--error-on-warnings']);
await tests('jest.config.js');
await tests('jest.browser.config.js');

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
