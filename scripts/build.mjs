// `build.mjs web` or `build.mjs android`: the bundle in dist/<platform>.
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {ensureInstalled, must, root} from './project.mjs';

const [platform, folder = `dist/${platform}`] = process.argv.slice(2);

/** The bundler has the browser load at the start what only later pages share. It need not: `bundler/importCode.js`. */
function deferSharedCode() {
  const file = join(root, folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  writeFileSync(
    file,
    page.replace(
      /<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/,
      '<link rel="prefetch" as="script" href="$1" data-shared-code>',
    ),
  );
}

await ensureInstalled();
await must('expo', ['export', '--platform', platform, '--output-dir', folder]);
if (platform === 'web') deferSharedCode();
