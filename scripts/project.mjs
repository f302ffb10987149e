import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {existsSync, statSync} from 'node:fs';
import {createServer} from 'node:net';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Expo asks nothing of the network and reports nothing. */
const QUIET_EXPO = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** Runs one of the installed commands (`tsc`, `jest`, `expo`, …) and gives its exit code. */
export function run(command, args = [], {env = {}, stdio = 'inherit'} = {}) {
  return new Promise((resolve, reject) => {
    const file = command === 'npm' ? command : join(root, 'node_modules/.bin', command);
    const child = spawn(file, args, {cwd: root, stdio, env: {...process.env, ...QUIET_EXPO, ...env}});
    const stop = () => child.kill();
    process.once('exit', stop);
    child.once('error', reject);
    child.once('exit', code => {
      process.off('exit', stop);
      resolve(code ?? 1);
    });
  });
}

/** Runs a command that must succeed. */
export async function must(command, args, options) {
  const code = await run(command, args, options);
  if (code !== 0) process.exit(code);
}

/** Installs the packages when they are missing or older than the lock file. */
export async function ensureInstalled() {
  const installed = join(root, 'node_modules/.package-lock.json');
  const wanted = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  console.log('Installing packages, which takes a few minutes …');
  // Also for a release build: the bundler is a development package.
  await must('npm', ['ci', '--include=dev', '--no-audit', '--no-fund']);
}

/** This port, or the next one that nobody uses, neither for the whole network nor for this machine alone. */
export async function freePort(port) {
  for (const host of [undefined, '127.0.0.1']) {
    const trial = createServer().listen(port, host);
    try {
      await once(trial, 'listening');
    } catch {
      return freePort(port + 1);
    }
    await new Promise(resolve => trial.close(resolve));
  }
  return String(port);
}

/** Ends this script and what it runs with the npm that started it. The shell between them passes no signal on. */
export function endWithCaller() {
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
  const caller = process.ppid;
  setInterval(() => process.ppid === caller || process.exit(), 1000).unref();
}
