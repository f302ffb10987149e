// Every check: types, lint and format, unit and component tests, tests in a real browser.
// `npm test Login` checks one folder in seconds: types, lint and its unit and component tests.
// `npm test tests/login` takes one file of the tests in a browser instead.
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {ensureInstalled, run} from './project.mjs';

const [folder] = process.argv.slice(2);
let passed = 0;
let failed = 0;

function count(isGood) {
  if (isGood) passed++;
  else failed++;
}

/** The checks before the tests that failed: their messages stand far up when the tests are through. */
const wrong = [];

async function check(name, command, args) {
  const isGood = (await run(command, args)) === 0;
  count(isGood);
  if (!isGood) wrong.push(name);
}

/** Runs tests, counts those that pass, and gives those that fail. */
async function tests(args) {
  const place = mkdtempSync(join(tmpdir(), 'tests-'));
  const file = join(place, 'results.json');
  const code = await run('jest', [...args, '--json', '--outputFile', file]);
  try {
    const {testResults, numPassedTests, numRuntimeErrorTestSuites} = JSON.parse(readFileSync(file, 'utf8'));
    const failures = testResults.flatMap(({name, assertionResults}) =>
      assertionResults.filter(({status}) => status === 'failed').map(({fullName}) => ({name, fullName})),
    );
    passed += numPassedTests;
    failed += numRuntimeErrorTestSuites;
    if (code !== 0 && !failures.length && !numRuntimeErrorTestSuites) failed++;
    return failures;
  } catch {
    // The runner ended before it could say anything.
    failed++;
    return [];
  } finally {
    rmSync(place, {recursive: true});
  }
}

/**
 * On a busy machine a browser may be too slow for its test: each that failed runs once more, alone. The first one that
 * fails again ends this, for then the fault is real.
 */
async function testsInBrowser(files = []) {
  const config = ['--config', 'jest.browser.config.js'];
  const failures = await tests([...config, ...files]);
  while (failures.length) {
    const [{name, fullName}] = failures;
    console.log(`\nOnce more, alone: ${fullName}`);
    const only = `^${fullName.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}$`;
    const again = await tests([...config, '--runTestsByPath', name, '-t', only]);
    if (again.length) break;
    failures.shift();
  }
  failed += failures.length;
}

await ensureInstalled();
await check('types', 'tsc', ['--noEmit']);
await check('lint and format', 'biome', ['ci', '--error-on-warnings']);
if (folder?.startsWith('tests/')) {
  await testsInBrowser([folder]);
} else if (folder) {
  const {length} = await tests([`/${folder.replace(/\/$/, '')}[/.]`]);
  failed += length;
} else {
  failed += (await tests([])).length;
  await testsInBrowser();
}

if (wrong.length) console.log(`See above, before the tests: ${wrong.join('; ')}`);
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
