/**
 * Measures the browser build beside a bare page of the same framework, in one run of one browser, so that the machine's
 * speed cancels out. `npm run bench` prints medians and ratios; RUNS tells how often it measures.
 */
import {execFileSync} from 'node:child_process';
import {join} from 'node:path';
import type {Browser, Page} from 'playwright-core';
import {createGateway} from '../sample-gateway/gateway';
import {ENTERED, GATEWAY_ADDRESS, launchBrowser, loggedIn, serveApp} from '../tests/app';
import {offerGoods} from '../tests/offerGoods';
import {measureOrders} from './orders';
import {fillPurchaseList, pressAndWatch} from './purchaseList';
import {searchGoods} from './searchGoods';
import {median, newPage, scrollThrough} from './tools';

const RUNS = Number(process.env.RUNS) || 7;
/** Stands on the home page. */
const GOODS = '海岚 双层防烫电热水壶 1.7升';
const root = join(__dirname, '..');

function build(command: string, args: string[], cwd = root) {
  const env = {...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1', BACK_GATEWAY: GATEWAY_ADDRESS};
  execFileSync(command, args, {cwd, stdio: ['ignore', 'ignore', 'inherit'], env});
}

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

async function startTimes(browser: Browser, app: string, bare: string) {
  const times = {app: [] as number[], bare: [] as number[], home: [] as number[]};
  let bytes = {app: 0, bare: 0};
  for (let run = 0; run <= RUNS; run++) {
    const context = await browser.newContext({
      viewport: {width: 390, height: 844},
      hasTouch: true,
      isMobile: true,
    });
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

async function scrollHome(browser: Browser, app: string, mall: object) {
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
  });
  const page = await newPage(context, {...ENTERED, SHOP_AND_SITE: mall});
  await page.goto(app);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  await page.waitForTimeout(1500);
  const result = await scrollThrough(page);
  await context.close();
  return result;
}

/**
 * Taps goods on the home page. `reply`: milliseconds until the gateway has told the goods. `frames`: how many frames
 * later name and price are on screen. The card's own picture and name show before.
 */
async function openGoods(page: Page) {
  const tile = page.getByText(GOODS).first();
  await tile.scrollIntoViewIfNeeded();
  await page.evaluate(name => {
    const seconds = {tap: 0, frames: 0};
    const isDrawn = () => {
      const heading = [...document.querySelectorAll('[role=heading]')].find(
        element => element.textContent === name && element.getClientRects().length > 0,
      );
      return /[¥￥] ?\d/.test(heading?.parentElement?.textContent ?? '');
    };
    const reply = () =>
      performance
        .getEntriesByType('resource')
        .filter(entry => entry.name.includes('getCommodityDetail?') && entry.startTime > seconds.tap)
        .map(entry => (entry as PerformanceResourceTiming).responseEnd)
        .find(end => end > 0);
    const look = () => {
      const end = reply();
      if (end) seconds.frames++;
      if (end && isDrawn())
        Object.assign(window, {opened: {reply: end - seconds.tap, frames: seconds.frames}});
      else requestAnimationFrame(look);
    };
    document.addEventListener(
      'click',
      () => {
        seconds.tap = performance.now();
        requestAnimationFrame(look);
      },
      {capture: true, once: true},
    );
    Object.assign(window, {opened: undefined});
  }, GOODS);
  await tile.click();
  const opened = await page.waitForFunction(
    () => (window as {opened?: {reply: number; frames: number}}).opened,
  );
  return opened.jsonValue() as Promise<{reply: number; frames: number}>;
}

async function productPage(browser: Browser, app: string) {
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
  });
  const page = await newPage(context, ENTERED);
  await page.goto(app);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  const openings: {reply: number; frames: number}[] = [];
  // The first opening also loads the page's code.
  for (let run = 0; run <= RUNS; run++) {
    openings.push(await openGoods(page));
    await page.goBack();
    await page.getByRole('tab', {name: '分类'}).waitFor();
  }
  await context.close();
  const [first, ...others] = openings;
  return {
    first,
    reply: median(others.map(({reply}) => reply)),
    frames: median(others.map(({frames}) => frames)),
  };
}

/** The purchase list: everything ticked, then one count changed, then scrolled to its end. */
async function measureList(browser: Browser, app: string, kept: object) {
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
  });
  const page = await newPage(context, kept);
  await page.goto(app);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '进货单'}).click();
  await page.getByRole('checkbox', {name: '全选'}).waitFor();
  await page.waitForTimeout(1500);
  const more = page.getByRole('button', {name: '增加'}).first();
  const ticked = await pressAndWatch(page, () => page.getByRole('checkbox', {name: '全选'}).click());
  const counted = await pressAndWatch(page, () => more.click());
  const scrolled = await scrollThrough(page);
  await context.close();
  return {scrolled, ticked, counted};
}

async function main() {
  build(process.execPath, ['scripts/build.mjs', 'web', 'dist/bench']);
  const expo = join(root, 'node_modules/.bin/expo');
  const bareFolder = join(root, 'dist/bare');
  build(expo, ['export', '--platform', 'web', '--output-dir', bareFolder], join(root, 'bench/bare'));
  const gateway = createGateway();
  const browser = await launchBrowser(await gateway.listen());
  const app = await serveApp(join(root, 'dist/bench'));
  const bare = await serveApp(join(root, 'dist/bare'));

  const start = await startTimes(browser, app.address, bare.address);
  const ratio = (a: number, b: number) => `${(a / b).toFixed(2)} times the bare page`;
  const megabytes = (count: number) => `${(count / 1e6).toFixed(2)} MB`;
  console.log(`first page          ${start.app.toFixed(0)} ms, ${ratio(start.app, start.bare)}`);
  console.log(
    `script before it    ${megabytes(start.bytes.app)}, ${ratio(start.bytes.app, start.bytes.bare)}`,
  );
  console.log(`splash to Home tab  ${start.home.toFixed(0)} ms`);

  const goodsPage = await productPage(browser, app.address);
  console.log(
    `product page        name and price ${goodsPage.frames} frames after the reply, which takes ${goodsPage.reply.toFixed(0)} ms; at first ${goodsPage.first.frames} after ${goodsPage.first.reply.toFixed(0)} ms`,
  );

  const client = {shopId: 94, id: 94, siteId: 1, shopName: '特卖商城', shopType: 1, property: 2, self: 0};
  const longest = await scrollHome(browser, app.address, client);
  console.log(`longest home        ${longest.late} of ${longest.frames} frames late, ${longest.nodes} nodes`);

  const search = await searchGoods(browser, app.address, RUNS);
  console.log(
    `search              suggestions ${search.suggestions} frames after their reply, goods ${search.results}`,
  );
  const {loading, loaded} = search;
  console.log(
    `1,000 results       ${loaded.late} of ${loaded.frames} frames late, ${loaded.nodes} nodes; ${loading.late} of ${loading.frames} while rows and pictures load`,
  );

  offerGoods(gateway, 1000);
  const goods = await scrollHome(browser, app.address, ENTERED.SHOP_AND_SITE as object);
  console.log(`1,000 goods         ${goods.late} of ${goods.frames} frames late, ${goods.nodes} nodes`);

  fillPurchaseList(gateway);
  const {scrolled, ticked, counted} = await measureList(browser, app.address, loggedIn(gateway));
  const lateOf = ({late, frames}: {late: number; frames: number}) => `${late} of ${frames} frames late`;
  console.log(`200 lines, scrolled ${lateOf(scrolled)}, ${scrolled.nodes} nodes`);
  console.log(`all of them ticked  ${lateOf(ticked)}`);
  console.log(`one count changed   ${lateOf(counted)}`);

  const orders = await measureOrders(browser, app.address, gateway);
  console.log(`500 orders          ${lateOf(orders.loaded)}, ${lateOf(orders.loading)} while they load`);
  console.log(`one of them gone    ${lateOf(orders.cancelled)}, ${orders.asked} list asked for`);

  await browser.close();
  app.close();
  bare.close();
  await gateway.close();
}

main();
