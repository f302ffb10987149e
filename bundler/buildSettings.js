// The names of the build settings, read off the one file that uses them.
const fs = require('node:fs');
const path = require('node:path');

const source = fs.readFileSync(path.join(__dirname, '../src/settings.ts'), 'utf8');
const names = [...source.matchAll(/process\.env\.([A-Z][A-Z0-9_]*)/g)].map(match => match[1]);

/** Logins are hidden with this key; a wrong one would fail only when somebody logs in. */
const KEY_LENGTH = 16;
const {AES_KEY} = process.env;
if (AES_KEY && Buffer.byteLength(AES_KEY) !== KEY_LENGTH) {
  throw new Error(`AES_KEY has ${Buffer.byteLength(AES_KEY)} characters in place of ${KEY_LENGTH}`);
}

module.exports = {
  names,
  values: () => Object.fromEntries(names.map(name => [name, process.env[name]])),
};
