import type {Browser, CDPSession, Page} from 'playwright-core';
import type {Gateway} from '../sample-gateway/gateway';
import {loggedIn, openPage, reach} from '../tests/app';
import parameters from '../tests/pageParameters.json';
import {enterApp} from './tools';

/** Pages of all features, each with lists, panels or clocks of its own. */
const CODES = [
  'StocksSourcingDetail',
  'Purchase',
  'MycommodityList',
  'SearchPage',
  'ShopIndex',
  'InformationDetail',
  'Activity',
  'AddressList',
  'WaitAuditOrderOne',
  'IntegralMall',
] as const;

async function openAndClose(page: Page, count: number) {
  for (let index = 0; index < count; index++) {
    const code = CODES[index % CODES.length];
    await openPage(page, code, parameters[code]);
    await reach(page, code);
    await page.waitForTimeout(400);
    await page.goBack();
    await reach(page, 'Home');
  }
}

type Snapshot = {
  snapshot: {meta: {node_fields: string[]; node_types: [string[], ...unknown[]]}};
  nodes: number[];
};

/** Megabytes of the app's own values. The engine's compiled code grows for as long as it learns. */
async function sizeOfValues(cdp: CDPSession) {
  const chunks: string[] = [];
  const keep = ({chunk}: {chunk: string}) => chunks.push(chunk);
  cdp.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await cdp.send('HeapProfiler.takeHeapSnapshot', {reportProgress: false});
  cdp.off('HeapProfiler.addHeapSnapshotChunk', keep);
  const {snapshot, nodes} = JSON.parse(chunks.join('')) as Snapshot;
  const {node_fields: fields, node_types: types} = snapshot.meta;
  let size = 0;
  for (let place = 0; place < nodes.length; place += fields.length) {
    const type = types[0][nodes[place + fields.indexOf('type')]];
    if (type !== 'code' && type !== 'native') size += nodes[place + fields.indexOf('self_size')];
  }
  return size / 1e6;
}

/** What is left once all that nobody holds any more is gone. */
async function heldBy(page: Page, cdp: CDPSession) {
  // The last page fades, its late replies come, and MobX lets go of rows that were begun but never shown.
  await page.waitForTimeout(21_000);
  await cdp.send('HeapProfiler.collectGarbage');
  const megabytes = await sizeOfValues(cdp);
  const {metrics} = await cdp.send('Performance.getMetrics');
  const of = (wanted: string) => metrics.find(({name}) => name === wanted)?.value ?? 0;
  return {megabytes, nodes: of('Nodes'), listeners: of('JSEventListeners')};
}

/** What the app holds after ten pages were opened and closed, and after a hundred more. The first ten load their code. */
export async function measureMemory(browser: Browser, app: string, gateway: Gateway) {
  // A shop's gift of coupons opens above it, and would take the first "back".
  gateway.answer('POST', '/marketing/mobile/coupon/auto/receive', {data: []});
  const page = await enterApp(browser, app, loggedIn(gateway));
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Performance.enable');
  await openAndClose(page, CODES.length);
  const ten = await heldBy(page, cdp);
  await openAndClose(page, 10 * CODES.length);
  const hundred = await heldBy(page, cdp);
  await page.context().close();
  return {ten, hundred};
}
