import {execFileSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {readdirSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {APP_FOLDER, GATEWAY_ADDRESS} from './app';

/** All that a build is made of, beside its settings. */
const SOURCES = [
  ...['src', 'assets', 'bundler', 'app.json', 'app.config.js', 'babel.config.js', 'metro.config.js'],
  ...['package.json', 'package-lock.json', 'tsconfig.json', 'scripts/build.mjs'],
];
/** In the build's folder: what it was made of. */
const MARK = join(APP_FOLDER, 'made-of');

const SETTINGS: Partial<NodeJS.ProcessEnv> = {
  NODE_ENV: 'production',
  BACK_GATEWAY: GATEWAY_ADDRESS,
  IS_DEV: 'true',
  LANGUAGE: 'zh-CN',
};

function* filesOf(place: string): Generator<string> {
  if (!statSync(place).isDirectory()) yield place;
  else for (const name of readdirSync(place).sort()) yield* filesOf(join(place, name));
}

function madeOf(env: NodeJS.ProcessEnv) {
  const hash = createHash('sha1');
  // The settings that `src/settings.ts` and the bundler read.
  const names = new Set<string>();
  for (const file of SOURCES.flatMap(place => [...filesOf(place)])) {
    if (/\.test\.tsx?$/.test(file)) continue;
    const content = readFileSync(file);
    hash.update(file).update(content);
    for (const [, name] of content.toString('latin1').matchAll(/process\.env\.(\w+)/g)) names.add(name);
  }
  for (const name of [...names].sort()) hash.update(`${name}=${env[name] ?? ''};`);
  return hash.digest('hex');
}

const readMark = () => {
  try {
    return readFileSync(MARK, 'utf8');
  } catch {
    return undefined;
  }
};

/** Builds the app for all browser tests, unless the last build was made of the same. */
export default function buildApp() {
  const env = {...process.env, ...SETTINGS};
  const wanted = madeOf(env);
  if (readMark() === wanted) return;
  rmSync(MARK, {force: true});
  execFileSync(process.execPath, ['scripts/build.mjs', 'web', APP_FOLDER], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env,
  });
  writeFileSync(MARK, wanted);
}
