// The names of the build settings, read off the one file that uses them.
const fs = require('node:fs');
const path = require('node:path');

const source = fs.readFileSync(path.join(__dirname, '../src/settings.ts'), 'utf8');
const names = [...source.matchAll(/process\.env\.([A-Z][A-Z0-9_]*)/g)].map(match => match[1]);

module.exports = {
  names,
  values: () => Object.fromEntries(names.map(name => [name, process.env[name]])),
};
