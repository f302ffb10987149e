import {execFileSync} from 'node:child_process';
import {existsSync, mkdirSync, mkdtempSync, renameSync, rmSync} from 'node:fs';
import {delimiter, join} from 'node:path';

const CACHE = join(__dirname, '../node_modules/.cache');

/**
 * The packaged browser, unpacked at its first use. It moves to its place when it is whole: neither an interrupted
 * unpacking nor a test that starts meanwhile finds a half of it.
 */
function packagedBrowser(): string {
  const place = join(CACHE, 'browser');
  const browser = join(place, 'chromium');
  if (existsSync(browser)) return browser;
  mkdirSync(CACHE, {recursive: true});
  const part = mkdtempSync(`${place}-`);
  // The package unpacks into the system's folder for temporary files, which only a process of its own can choose.
  const unpack = "import('@sparticuz/chromium').then(browser => browser.default.executablePath())";
  execFileSync(process.execPath, ['-e', unpack], {cwd: __dirname, env: {...process.env, TMPDIR: part}});
  try {
    renameSync(part, place);
  } catch (error) {
    rmSync(part, {recursive: true});
    // Another test was faster.
    if (!existsSync(browser)) throw error;
  }
  return browser;
}

/** The browser for tests and measurements: one named in BROWSER_PATH or found on PATH, else the packaged one. */
export function browserPath(): string {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
      if (existsSync(join(folder, name))) return join(folder, name);
    }
  }
  return packagedBrowser();
}
