import {mkdtempSync, rmSync, truncateSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import type {Page} from 'playwright-core';
import {uploads} from '../sample-gateway/state/uploads';
import {loggedIn, openPage, reach, setUpApp} from './app';
import {offerGoods} from './offerGoods';

const {gateway, start} = setUpApp();
const UPLOAD = '/support/file/upload/batch';

const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
afterAll(() => rmSync(folder, {recursive: true}));

/** A file of its own: the browser reads it from there, which is much faster than being handed its bytes. */
function picture(name: string, megabytes: number): string {
  const path = join(folder, name);
  writeFileSync(path, '');
  truncateSync(path, megabytes * 2 ** 20);
  return path;
}

async function choose(page: Page, ...pictures: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: '从手机相册选择'}).click();
  await (await chooser).setFiles(pictures);
}

test('pictures of any size: the large one is stored, the empty one says so and stays', async () => {
  const page = await start();
  await openPage(page, 'Test');
  await page.getByRole('button', {name: '添加图片'}).click();
  await choose(page, picture('empty.jpg', 0), picture('large.jpg', 30));
  await page.getByText('图片是空的，请重新选择').waitFor();
  await page.getByRole('button', {name: '更换图片'}).nth(1).waitFor();
  expect(await page.getByRole('button', {name: '上传失败'}).count()).toBe(1);
  expect(gateway.sent(UPLOAD)).toHaveLength(1);
});

/** What a camera writes before the picture: it was held upright, and north of the equator. */
const CAMERA_NOTES = Buffer.from(
  [
    'ffe1004c',
    Buffer.from('Exif\0\0II*\0').toString('hex'),
    // Two entries: the turn by a quarter, and where those about the place stand.
    '08000000 0200 1201 0300 01000000 06000000 2588 0400 01000000 26000000 00000000',
    '0200 0100 0200 02000000 4e000000 0300 0200 02000000 45000000 00000000',
  ]
    .join('')
    .replaceAll(' ', ''),
  'hex',
);

test('a photo gets smaller on its way, stays upright, and does not tell where it was taken', async () => {
  const page = await start();
  const drawn = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), {width: 4000, height: 2000});
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  const plain = Buffer.from(drawn, 'base64');
  const photo = join(folder, 'home.jpg');
  writeFileSync(photo, Buffer.concat([plain.subarray(0, 2), CAMERA_NOTES, plain.subarray(2)]));

  await openPage(page, 'Test');
  await page.getByRole('button', {name: '添加图片'}).click();
  await choose(page, photo);
  await page.getByRole('button', {name: '更换图片'}).nth(1).waitFor();
  const {bytes: sent} = [...uploads(gateway).values()].at(-1)!;
  expect(sent.includes('Exif')).toBe(false);
  const size = await page.evaluate(
    async bytes => {
      const {width, height} = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
      return [width, height];
    },
    [...sent],
  );
  expect(size).toEqual([1280, 2560]);
});

test('a picture whose upload breaks off is still there, and goes at the second try', async () => {
  const page = await start();
  await openPage(page, 'Test');
  gateway.answer('POST', UPLOAD, {silence: 'cut'});
  await page.getByRole('button', {name: '添加图片'}).click();
  await choose(page, picture('photo.jpg', 1));
  await page.getByText('网络超时').waitFor();
  gateway.answer('POST', UPLOAD, {});
  await page.getByRole('button', {name: '上传失败'}).click();
  await page.getByRole('button', {name: '重试'}).click();
  await page.getByRole('button', {name: '更换图片'}).nth(1).waitFor();
});

test('the keyboard presses what a finger can tap', async () => {
  const page = await start();
  await page.getByRole('link', {name: '促销专场'}).press('Enter');
  await page.getByRole('button', {name: '分享'}).waitFor();
  await openPage(page, 'ShopAndSite');
  const mall = page.getByRole('radio', {name: '渠道商城'});
  await mall.press('Space');
  expect(await mall.isChecked()).toBe(true);
});

test('of 1,000 goods only those near the screen are held', async () => {
  offerGoods(gateway, 1000);
  const page = await start();
  await page.getByText('找店铺').waitFor();
  const goods = page.getByText(/\d+已售/);
  for (let times = 0; times < 12; times++) {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(150);
  }
  await goods.first().waitFor();
  expect(await goods.count()).toBeLessThan(60);
});

test('who waits for the goods at the foot of the home sees the first ones, not the last', async () => {
  offerGoods(gateway, 1000, 4000);
  const page = await start();
  await page.getByText('找店铺').waitFor();
  await page.mouse.move(200, 400);
  for (let times = 0; times < 8; times++) {
    await page.mouse.wheel(0, 1000);
    await page.waitForTimeout(150);
  }
  await page
    .getByText(/\d+已售/)
    .first()
    .waitFor();
  await page.waitForTimeout(500);
  const offsets = await page.locator('div').evaluateAll(boxes => boxes.map(({scrollTop}) => scrollTop));
  expect(Math.max(...offsets)).toBeLessThan(5000);
});

test('the rows behind the first ones come under a moving finger, too, when the phone is never idle', async () => {
  const page = await start({}, loggedIn(gateway));
  await page.context().addInitScript(`
    const idle = window.requestIdleCallback;
    window.requestIdleCallback = run => (window.isBusy ? 0 : idle(run));
  `);
  await page.reload();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  await page.evaluate('window.isBusy = true');
  await openPage(page, 'MycommodityList', {});
  await page.getByText('共1件商品').nth(4).waitFor();
});

/** A page of goods, as each of the lists below reads it. */
const goodsNamed = (name: string, length = 12) => {
  const rows = Array.from({length}, (_, place) => {
    const id = place + 1;
    return {id, productId: id, min: 9, price: 9, name: `${name}${id}`, productName: `${name}${id}`};
  });
  return {data: {data: rows, commodityList: rows, totalCount: 120}};
};

test.each<[string, string, object, string, (page: Page) => Promise<void>]>([
  [
    'sorted anew',
    'StocksSourcingIndex',
    {},
    '/search/mobile/shop/enterprise/getCommodityList',
    page => page.getByRole('button', {name: '价格'}).last().click(),
  ],
  [
    'of another tab under a head that has scrolled away',
    'IntegralMall',
    {hasBack: true},
    '/search/mobile/shop/score/getCommodityList',
    page => page.getByRole('tab', {name: '501-1000积分'}).click(),
  ],
  [
    'searched for while another tab was open',
    'SearchPage',
    {categoryId: 301},
    '/search/mobile/shop/enterprise/getCommodityList',
    async page => {
      await page.getByRole('tab', {name: '店铺'}).click();
      await page.getByPlaceholder('请输入商品名称或者店铺名称').last().fill('新');
      await page.keyboard.press('Enter');
      await page.getByRole('tab', {name: '商品'}).click();
    },
  ],
  [
    'that take the place of the old ones',
    'SalesCampaignList',
    {activityId: 805, belongType: 1, skuId: 100101},
    '/marketing/mobile/activity/goods/relation/tag',
    async page => {
      await page.getByPlaceholder('请输入商品名称').last().fill('新');
      await page.keyboard.press('Enter');
    },
  ],
  [
    'of another city, which was chosen while the list lay beneath two pages,',
    'ShopPointExchange',
    {shopId: 2001},
    '/search/mobile/shop/score/getCommodityList',
    async page => {
      await openPage(page, 'Information');
      await openPage(page, 'SwitchCity');
      await page.getByText('上海', {exact: true}).first().click();
      await reach(page, 'Information');
      await page.waitForTimeout(500);
      await page.goBack();
    },
  ],
])('goods %s begin with the first one and load one page', async (_, code, params, path, askAnew) => {
  gateway.answer('POST', path, goodsNamed('旧品'));
  const page = await start();
  await openPage(page, code, params);
  await page.getByText('旧品1', {exact: true}).last().waitFor();
  await page.mouse.move(200, 500);
  for (let times = 0; times < 8; times++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(150);
  }
  gateway.answer('POST', path, goodsNamed('新品'));
  const calls = gateway.sent(path).length;
  await askAnew(page);
  const first = page.getByText('新品1', {exact: true}).last();
  await first.waitFor();
  await page.waitForTimeout(500);
  const {y} = (await first.boundingBox())!;
  expect(y).toBeGreaterThan(50);
  expect(y).toBeLessThan(500);
  expect(gateway.sent(path)).toHaveLength(calls + 1);
});

/** The second time the code of the news is there, and they cover a page at once. */
async function startWithNews() {
  const page = await start();
  await openPage(page, 'Information');
  await reach(page, 'Information');
  await page.goBack();
  return page;
}

/** Opens them above the page, and goes back when that has told where its scrolling has ended. */
async function cover(page: Page) {
  await openPage(page, 'Information');
  await reach(page, 'Information');
  await page.waitForTimeout(500);
  await page.goBack();
}

test('a list that is covered while it still scrolls shows the same rows on the return', async () => {
  gateway.answer('POST', '/search/mobile/shop/enterprise/getCommodityList', goodsNamed('水壶', 60));
  const page = await startWithNews();
  await openPage(page, 'StocksSourcingIndex');
  await page.getByText('水壶1', {exact: true}).waitFor();
  const row = page.getByText('水壶40', {exact: true});
  await page.mouse.move(200, 500);
  while (!(await row.count())) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
  await row.evaluate(element => element.scrollIntoView());
  // Of two movements at once the page hears only one.
  await page.mouse.wheel(0, -10);
  await cover(page);
  await reach(page, 'StocksSourcingIndex');
  await page.waitForTimeout(500);
  // A list that takes another place for its own never shows the row again.
  await row.waitFor();
});

test('the header that has come with the scrolling stays when the home is covered while it still scrolls', async () => {
  const page = await startWithNews();
  const searchBoxes = page.getByRole('search');
  await searchBoxes.waitFor();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await searchBoxes.nth(1).waitFor();
  await cover(page);
  await searchBoxes.first().waitFor();
  expect(await searchBoxes.count()).toBe(2);
});
