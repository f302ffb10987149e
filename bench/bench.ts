/**
 * Measures the browser build beside a bare page of the same framework, in one run of one browser, so that the machine's
 * speed cancels out. `npm run bench` prints medians and ratios, `npm run bench start goods` those alone. RUNS tells how
 * often it measures; BUILT=1 takes the bare page of the run before.
 */
import {execFileSync} from 'node:child_process';
import type {Browser} from 'playwright-core';
import {createGateway, type Gateway} from '../sample-gateway/gateway';
import {ENTERED, launchBrowser, loggedIn, serveApp} from '../tests/app';
import buildApp from '../tests/buildApp';
import {offerGoods} from '../tests/offerGoods';
import {measureMemory} from './memory';
import {measureOpenings} from './openings';
import {measureOrders} from './orders';
import {fillPurchaseList, pressAndWatch} from './purchaseList';
import {searchGoods} from './searchGoods';
import {measureStart} from './start';
import {enterApp, scrollThrough} from './tools';

const RUNS = Number(process.env.RUNS) || 7;

/** The sample pictures are drawings, which the browser lays out like a page. Those of a shop are photos. */
async function takePhoto(browser: Browser) {
  const page = await browser.newPage();
  const photo = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), {width: 400, height: 400});
    const brush = canvas.getContext('2d')!;
    for (let spot = 0; spot < 400; spot++) {
      brush.fillStyle = `hsl(${spot * 7} 60% 60%)`;
      brush.fillRect((spot * 37) % 400, (spot * 53) % 400, 60, 60);
    }
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  await page.close();
  return Buffer.from(photo, 'base64');
}

async function scrollHome(browser: Browser, app: string, mall: object, photo?: Buffer) {
  const page = await enterApp(browser, app, {...ENTERED, SHOP_AND_SITE: mall});
  if (photo)
    await page.route(/\/pictures\//, route => route.fulfill({body: photo, contentType: 'image/jpeg'}));
  await page.waitForTimeout(1500);
  const result = await scrollThrough(page);
  await page.context().close();
  return result;
}

/** The purchase list: everything ticked, then one count changed, then scrolled to its end. */
async function measureList(browser: Browser, app: string, kept: object) {
  const page = await enterApp(browser, app, kept);
  await page.getByRole('tab', {name: '进货单'}).click();
  await page.getByRole('checkbox', {name: '全选'}).waitFor();
  await page.waitForTimeout(1500);
  const more = page.getByRole('button', {name: '增加'}).first();
  const ticked = await pressAndWatch(page, () => page.getByRole('checkbox', {name: '全选'}).click());
  const counted = await pressAndWatch(page, () => more.click());
  const scrolled = await scrollThrough(page);
  await page.context().close();
  return {scrolled, ticked, counted};
}

type Place = {browser: Browser; app: string; bare: string; gateway: Gateway};

const lateOf = ({late, frames}: {late: number; frames: number}) => `${late} of ${frames} frames late`;

/** What is measured, by the name that asks for it alone. */
const MEASURES: Record<string, (place: Place) => Promise<void>> = {
  async start({browser, app, bare}) {
    const start = await measureStart(browser, app, bare, RUNS);
    const ratio = (a: number, b: number) => `${(a / b).toFixed(2)} times the bare page`;
    const megabytes = (count: number) => `${(count / 1e6).toFixed(2)} MB`;
    console.log(`first page          ${start.app.toFixed(0)} ms, ${ratio(start.app, start.bare)}`);
    console.log(
      `script before it    ${megabytes(start.bytes.app)}, ${ratio(start.bytes.app, start.bytes.bare)}`,
    );
    console.log(`splash to Home tab  ${start.home.toFixed(0)} ms`);
  },

  async pages({browser, app, gateway}) {
    for (const {name, first, later} of await measureOpenings(browser, app, gateway, RUNS)) {
      const label = name.padEnd(19);
      console.log(`${label} ${later.toFixed(0)} ms over the gateway, ${first.toFixed(0)} with its code`);
    }
  },

  async memory({browser, app, gateway}) {
    const {ten, hundred} = await measureMemory(browser, app, gateway);
    const told = ({megabytes, nodes, listeners}: typeof ten) =>
      `${megabytes.toFixed(2)} MB, ${nodes} nodes, ${listeners} listeners`;
    console.log(`ten pages opened    ${told(ten)}`);
    console.log(`a hundred more      ${told(hundred)}`);
  },

  async home({browser, app}) {
    const client = {
      shopId: 94,
      id: 94,
      siteId: 1,
      shopName: '特卖商城',
      shopType: 1,
      property: 2,
      self: 0,
    };
    const longest = await scrollHome(browser, app, client);
    console.log(`longest home        ${lateOf(longest)}, ${longest.nodes} nodes`);
    const photos = await scrollHome(browser, app, client, await takePhoto(browser));
    console.log(`the same in photos  ${lateOf(photos)}`);
  },

  async search({browser, app}) {
    const {suggestions, results, loading, loaded} = await searchGoods(browser, app, RUNS);
    console.log(`search              suggestions ${suggestions} frames after their reply, goods ${results}`);
    console.log(
      `1,000 results       ${lateOf(loaded)}, ${loaded.nodes} nodes; ${lateOf(loading)} while rows and pictures load`,
    );
  },

  async goods({browser, app, gateway}) {
    offerGoods(gateway, 1000);
    const goods = await scrollHome(browser, app, ENTERED.SHOP_AND_SITE as object);
    console.log(`1,000 goods         ${lateOf(goods)}, ${goods.nodes} nodes`);
  },

  async list({browser, app, gateway}) {
    fillPurchaseList(gateway);
    const {scrolled, ticked, counted} = await measureList(browser, app, loggedIn(gateway));
    console.log(`200 lines, scrolled ${lateOf(scrolled)}, ${scrolled.nodes} nodes`);
    console.log(`all of them ticked  ${lateOf(ticked)}`);
    console.log(`one count changed   ${lateOf(counted)}`);
  },

  async orders({browser, app, gateway}) {
    const orders = await measureOrders(browser, app, gateway);
    console.log(`500 orders          ${lateOf(orders.loaded)}, ${lateOf(orders.loading)} while they load`);
    console.log(`one of them gone    ${lateOf(orders.cancelled)}, ${orders.asked} list asked for`);
  },
};

function buildBarePage() {
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', '../../dist/bare'], {
    cwd: 'bench/bare',
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1'},
  });
}

async function main() {
  const asked = process.argv.slice(2);
  const unknown = asked.filter(name => !(name in MEASURES));
  if (unknown.length) throw new Error(`${unknown} is none of ${Object.keys(MEASURES)}`);
  buildApp();
  if (!process.env.BUILT) buildBarePage();

  const gateway = createGateway();
  const browser = await launchBrowser(await gateway.listen());
  const app = await serveApp();
  const bare = await serveApp('dist/bare');
  for (const [name, measure] of Object.entries(MEASURES)) {
    if (!asked.length || asked.includes(name))
      await measure({browser, app: app.address, bare: bare.address, gateway});
  }

  await browser.close();
  app.close();
  bare.close();
  await gateway.close();
}

main();
