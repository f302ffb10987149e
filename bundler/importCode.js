/**
 * Runs in place of every `import()`. In the browser build, what several pages share lies in files of their own, one for
 * each stage of the start and one for the rest (see `codeInStages.js`). They load beside the page's own code.
 */
const importCode = require('expo/internal/async-require-module');

const loading = new Map();
const loaded = new Set();

function load(file) {
  if (!loading.has(file)) {
    const script = document.createElement('script');
    script.src = file;
    const arrival = new Promise((resolve, reject) => {
      script.onload = () => {
        loaded.add(file);
        resolve();
      };
      script.onerror = () => {
        script.remove();
        loading.delete(file);
        reject(new Error(`${file} can't be loaded`));
      };
    });
    document.head.append(script);
    loading.set(file, arrival);
  }
  return loading.get(file);
}

/** The shared files that a page's code needs: those up to its stage of the start, or all. */
function sharedWith(pageFile, shared) {
  const stage = shared.findIndex(({serves}) => serves?.includes(pageFile));
  return shared.slice(0, stage < 0 ? undefined : stage + 1).map(({file}) => file);
}

module.exports = Object.assign((id, files, ...rest) => {
  const shared = globalThis.SHARED_CODE;
  if (!shared) return importCode(id, files, ...rest);
  const pageFile = files?.[id];
  const needed = sharedWith(pageFile, shared);
  if (pageFile) needed.push(pageFile);
  const missing = needed.filter(file => !loaded.has(file));
  if (!missing.length) return importCode(id, files, ...rest);
  return Promise.all(missing.map(load)).then(() => importCode(id, files, ...rest));
}, importCode);
