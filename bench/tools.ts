import type {Browser, BrowserContext, Page} from 'playwright-core';

export const PHONE = {viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true};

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

/** The app with its main tabs, on a phone that keeps this. */
export async function enterApp(browser: Browser, app: string, kept: object) {
  const page = await newPage(await browser.newContext(PHONE), kept);
  await page.goto(app);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  return page;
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
