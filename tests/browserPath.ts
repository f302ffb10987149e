import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import packaged from '@sparticuz/chromium';

/** The browser for tests and measurements: one named in BROWSER_PATH or found on PATH, else the packaged one. */
export async function browserPath(): Promise<string> {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
      if (existsSync(join(folder, name))) return join(folder, name);
    }
  }
  return packaged.executablePath();
}
