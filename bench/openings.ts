import type {Browser, Page} from 'playwright-core';
import type {Gateway} from '../sample-gateway/gateway';
import {loggedIn} from '../tests/app';
import {enterApp, median} from './tools';

type Opening = {
  name: string;
  code: string;
  params?: object;
  /** Bring what the first row shows, one after the other. */
  calls: string[];
  /** Stands in every first row, and on no page beneath. */
  row: string;
};

const OPENINGS: Opening[] = [
  {name: 'purchase list', code: 'Purchase', calls: ['getPurchaseList'], row: '规格:'},
  {
    name: 'product page',
    code: 'StocksSourcingDetail',
    params: {commodityId: 1001},
    calls: ['getCommodityDetail?'],
    row: '已选',
  },
  {
    name: 'its activities',
    code: 'StocksSourcingDetail',
    params: {commodityId: 1001},
    // Which activities there are depends on the goods.
    calls: ['getCommodityDetail?', 'goods/detail/tag'],
    row: '定价',
  },
  {name: 'order list', code: 'MycommodityList', params: {}, calls: ['buyer/page?'], row: '共1件商品'},
  {name: 'worklist', code: 'WaitAuditOrderOne', params: {}, calls: ['list/one'], row: '订单总额'},
];

/** Milliseconds until the first frame with a row, and those of them in which its calls were on the way. */
async function open(page: Page, opening: Opening) {
  const opened = await page.evaluate(async ({code, params, calls, row}) => {
    const {app} = window as unknown as {app: {open(name: string, given?: object): void}};
    performance.clearResourceTimings();
    const start = performance.now();
    app.open(code, params);
    while (!document.body.textContent?.includes(row)) await new Promise(requestAnimationFrame);
    const took = performance.now() - start;
    const asked = performance.getEntriesByType('resource');
    const waits = calls.map(call => asked.find(({name}) => name.includes(call))?.duration ?? Number.NaN);
    return {took, gateway: waits.reduce((sum, wait) => sum + wait)};
  }, opening);
  // What the page does beneath its first rows is no part of the next opening.
  await page.waitForTimeout(1000);
  await page.goBack();
  await page.waitForFunction(row => !document.body.textContent?.includes(row), opening.row);
  return opened;
}

/** How much longer than the gateway pages take to show their first row, at first and once their code is there. */
export async function measureOpenings(browser: Browser, app: string, gateway: Gateway, runs: number) {
  const page = await enterApp(browser, app, loggedIn(gateway));
  await page.waitForTimeout(1500);
  const results = [];
  for (const opening of OPENINGS) {
    const over: number[] = [];
    for (let run = 0; run <= runs; run++) {
      const {took, gateway: waited} = await open(page, opening);
      over.push(took - waited);
    }
    const [first, ...later] = over;
    results.push({name: opening.name, first, later: median(later)});
  }
  await page.context().close();
  return results;
}
