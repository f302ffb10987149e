import type {Browser, Page} from 'playwright-core';
import {ENTERED} from '../tests/app';
import {median, newPage, PHONE} from './tools';

/** Milliseconds from the request for the page to the first frame that shows the text, and the script until then. */
async function launch(page: Page, address: string, text: string) {
  await page.addInitScript(wanted => {
    const look = () => {
      if (document.getElementById('root')?.textContent?.includes(wanted)) {
        requestAnimationFrame(() => {
          const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
          const bytes = scripts
            .filter(entry => entry.name.endsWith('.js') && entry.initiatorType === 'script')
            .reduce((sum, entry) => sum + entry.decodedBodySize, 0);
          Object.assign(window, {drawn: {time: performance.now(), bytes}});
        });
      } else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(address);
  const drawn = await page.waitForFunction(() => (window as {drawn?: {time: number; bytes: number}}).drawn);
  return drawn.jsonValue() as Promise<{time: number; bytes: number}>;
}

/** The app's first page beside the bare page, and the way from there to the main tabs. */
export async function measureStart(browser: Browser, app: string, bare: string, runs: number) {
  const times = {app: [] as number[], bare: [] as number[], home: [] as number[]};
  let bytes = {app: 0, bare: 0};
  for (let run = 0; run <= runs; run++) {
    const context = await browser.newContext(PHONE);
    const barePage = await launch(await newPage(context), bare, 'Bare page');
    const page = await newPage(context, ENTERED);
    const first = await launch(page, app, 'Velmora');
    const pressed = Date.now();
    await page.getByRole('button', {name: '跳过'}).click();
    await page.getByRole('tab', {name: '分类'}).waitFor();
    const home = Date.now() - pressed;
    await context.close();
    // The first run warms the browser up.
    if (run === 0) continue;
    times.bare.push(barePage.time);
    times.app.push(first.time);
    times.home.push(home);
    bytes = {app: first.bytes, bare: barePage.bytes};
  }
  return {app: median(times.app), bare: median(times.bare), home: median(times.home), bytes};
}
