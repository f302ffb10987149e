import type {Browser, Page} from 'playwright-core';
import {ENTERED} from '../tests/app';
import {enterApp, median, scrollThrough} from './tools';

/** Stands in what the shops say of nearly all their goods. */
const EVERYWHERE = '，';

/**
 * Frames between the last reply of an endpoint and the text that it brings. `act` makes the page ask; the text must not
 * stand there before.
 */
async function framesAfterReply(page: Page, endpoint: string, text: string, act: () => Promise<unknown>) {
  await page.evaluate(
    ([path, wanted]) => {
      const start = performance.now();
      let frames = 0;
      Object.assign(window, {shownAfter: undefined});
      const look = () => {
        const hasReply = performance
          .getEntriesByType('resource')
          .some(
            entry =>
              entry.name.includes(path) &&
              entry.startTime >= start &&
              (entry as PerformanceResourceTiming).responseEnd > 0,
          );
        if (hasReply) frames++;
        if (document.body.textContent?.includes(wanted)) Object.assign(window, {shownAfter: frames});
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    },
    [endpoint, text],
  );
  await act();
  const frames = await page.waitForFunction(() => {
    const {shownAfter} = window as {shownAfter?: number};
    return shownAfter === undefined ? undefined : {frames: shownAfter};
  });
  return ((await frames.jsonValue()) as {frames: number}).frames;
}

/** From the home page into the search: how soon a typed word is answered, and how smoothly its results scroll. */
export async function searchGoods(browser: Browser, app: string, runs: number) {
  const page = await enterApp(browser, app, ENTERED);
  await page.getByLabel('搜索', {exact: true}).first().click();
  const field = page.getByPlaceholder('请输入商品名称或者店铺名称');
  await field.waitFor();

  const suggestions: number[] = [];
  const results: number[] = [];
  for (let run = 0; run <= runs; run++) {
    // Two words in turn, so that each brings another text.
    const [word, suggested, found] =
      run % 2 ? ['卷尺', '拓匠 卷尺', '刻度清晰'] : ['水壶', '云膳 电热水壶', '食品级内胆'];
    suggestions.push(
      await framesAfterReply(page, 'getCommodityCompletion', suggested, () => field.fill(word)),
    );
    results.push(
      await framesAfterReply(page, 'enterprise/getCommodityList', found, () => field.press('Enter')),
    );
  }

  await field.fill(EVERYWHERE);
  await field.press('Enter');
  await page.getByText('已售').first().waitFor();
  const loading = await scrollThrough(page);
  await page.getByText('没有更多啦~').waitFor();
  await page.evaluate(() => {
    const lists = [...document.querySelectorAll('div')].filter(element => element.scrollTop > 0);
    for (const list of lists) list.scrollTop = 0;
  });
  await page.waitForTimeout(500);
  const loaded = await scrollThrough(page);
  await page.context().close();
  return {suggestions: median(suggestions), results: median(results), loading, loaded};
}
