// What the shared widgets and hooks are for, as the comments above them say.
// `npm run widgets` lists them all, `npm run widgets picture` those that have to do with pictures.
import {readdirSync, readFileSync} from 'node:fs';
import {basename, dirname, join} from 'node:path';
import {root} from './project.mjs';

const COMMENTED = /\/\*\*((?:(?!\*\/)[\s\S])*)\*\/\s*export (?:async )?(?:const|function|class) (\w+)/g;
const word = process.argv.slice(2).join(' ').toLowerCase();

for (const folder of ['components', 'services']) {
  const files = readdirSync(join(root, 'src', folder), {recursive: true});
  for (const file of files.filter(name => /^[^.]+\.tsx?$/.test(name)).sort()) {
    const path = join(folder, file).replace(/(\/index)?\.tsx?$/, '');
    // Without a word only those that a file or its folder is named after.
    const known = [basename(dirname(path)), basename(path)];
    for (const [, comment, name] of readFileSync(join(root, 'src', folder, file), 'utf8').matchAll(
      COMMENTED,
    )) {
      const line = `${name} (@/${path}): ${comment.replace(/\s*\n\s*\*?\s*/g, ' ').trim()}`;
      if (word ? line.toLowerCase().includes(word) : known.includes(name)) console.log(line);
    }
  }
}
