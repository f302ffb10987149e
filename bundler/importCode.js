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

/** How many of the shared files a page's code needs: those up to its stage of the start, or all. */
function stagesFor(pageFile, shared) {
  const stage = shared.findIndex(({serves}) => serves?.includes(pageFile));
  return stage < 0 ? shared.length : stage + 1;
}

/** The next stage of the start comes along while one runs; the rest when the first page has settled. */
function prefetch(shared, stage) {
  const isRest = stage === shared.length - 1;
  setTimeout(() => load(shared[stage].file).catch(() => undefined), isRest ? 2000 : 0);
}

module.exports = Object.assign((id, files, ...rest) => {
  const shared = globalThis.SHARED_CODE;
  if (!shared) return importCode(id, files, ...rest);
  const pageFile = files?.[id];
  const count = stagesFor(pageFile, shared);
  const needed = shared.slice(0, count).map(({file}) => file);
  if (pageFile) needed.push(pageFile);
  const missing = needed.filter(file => !loaded.has(file));
  const arrival = missing.length && Promise.all(missing.map(load));
  if (count < shared.length) prefetch(shared, count);
  return arrival ? arrival.then(() => importCode(id, files, ...rest)) : importCode(id, files, ...rest);
}, importCode);
