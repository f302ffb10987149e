import type {BrowserContext, Page} from 'playwright-core';

export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

export async function newPage(context: BrowserContext, kept: object = {}) {
  // The runner's compiler names functions with a helper that a page does not have.
  await context.addInitScript('globalThis.__name = value => value');
  await context.addInitScript(
    entries => {
      for (const [key, text] of entries) window.localStorage.setItem(key, text);
    },
    Object.entries(kept).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
  return context.newPage();
}

/** Scrolls the page's long list to its end: how many frames came late, and how many nodes the page holds then. */
export function scrollThrough(page: Page) {
  return page.evaluate(async () => {
    const lists = [...document.querySelectorAll('div')].filter(
      element =>
        element.scrollHeight > element.clientHeight + 200 &&
        getComputedStyle(element).overflowY !== 'visible',
    );
    const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
    let late = 0;
    let frames = 0;
    let stood = 0;
    let last = performance.now();
    while (stood < 30) {
      const before = list.scrollTop;
      list.scrollTop += 120;
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      frames++;
      if (now - last > 34) late++;
      last = now;
      stood = list.scrollTop === before ? stood + 1 : 0;
    }
    return {
      frames,
      late,
      nodes: document.querySelectorAll('*').length,
      height: Math.round(list.scrollHeight),
    };
  });
}
