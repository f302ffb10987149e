/**
 * Runs in place of every `import()`. What several pages share lies in a file of its own, which the browser build keeps
 * out of the start (see `scripts/build.mjs`): it loads once, before the first page whose code comes later.
 */
const importCode = require('expo/internal/async-require-module');

let loading;

function loadSharedCode() {
  const link = globalThis.document?.querySelector?.('link[data-shared-code]');
  if (!link) return undefined;
  loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = link.href;
    script.onload = () => {
      link.remove();
      resolve();
    };
    script.onerror = () => {
      script.remove();
      loading = undefined;
      reject(new Error(`${link.href} can't be loaded`));
    };
    document.head.append(script);
  });
  return loading;
}

module.exports = Object.assign((...code) => {
  const shared = loadSharedCode();
  return shared ? shared.then(() => importCode(...code)) : importCode(...code);
}, importCode);
