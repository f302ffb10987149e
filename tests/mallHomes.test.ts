import type {Page} from 'playwright-core';
import {ENTERED, loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, open} = setUpApp();

const ENTERPRISE = '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB';
const CLIENT = '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateC';
const GOODS_AREA = '/marketing/mobile/activity/goodsAreaAdorn';

const inMall = (shopId: number, property: number) => ({
  ...ENTERED,
  SHOP_AND_SITE: {...(ENTERED.SHOP_AND_SITE as object), id: shopId, shopId, property},
});

async function openHome(kept = ENTERED) {
  const page = await open(kept);
  await page.getByRole('button', {name: /跳过/}).click();
  return page;
}

type Point = {x: number; y: number};

/** Draws a finger over the screen. */
async function drag(page: Page, from: Point, to: Point) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints});
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) {
    const part = step / 10;
    await touch('touchMove', {x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part});
  }
  await touch('touchEnd');
}

const pullDown = (page: Page) => drag(page, {x: 200, y: 200}, {x: 200, y: 500});
const scrollDown = (page: Page) => drag(page, {x: 200, y: 700}, {x: 200, y: 100});

type Block = {status?: boolean; style?: number; details?: unknown};
type Blocks = Record<string, Block | undefined>;
type Template = {adornContent: Blocks};

/** The ordinary template with some of its blocks changed. */
const withBlocks = (change: (blocks: Blocks) => Blocks) => ({
  data: (template: Template) => ({
    ...template,
    adornContent: {...template.adornContent, ...change(template.adornContent)},
  }),
});

test('blocks that are switched off take no room', async () => {
  const off = (blocks: Blocks) =>
    Object.fromEntries(
      ['advert', 'navList', 'showCase', 'recommendShops', 'qualityRecommend'].map(name => [
        name,
        {...blocks[name], status: false},
      ]),
    );
  gateway.answer('GET', ENTERPRISE, withBlocks(off));
  const page = await openHome();
  const news = page.getByText('资讯', {exact: true});
  await news.waitFor();
  expect((await news.boundingBox())!.y).toBeLessThan(200);
  await page.getByText('商城还没有内容，请稍后再来').waitFor();
  expect(gateway.sent(GOODS_AREA)).toEqual([]);
});

test('a template with gaps, unknown blocks and numbers as texts leaves the rest of the page whole', async () => {
  const broken = (): Blocks => ({
    top: {style: 0},
    advert: {status: true},
    showCase: undefined,
    recommendShops: {status: true},
    novelty: {status: true, details: 'x'},
    qualityRecommend: {
      status: true,
      details: [{title: '没有货'}, {type: 1, title: '热销', manageWay: 1, num: '4'}],
    },
  });
  gateway.answer('GET', ENTERPRISE, withBlocks(broken));
  const page = await openHome();
  await page.getByText('找店铺').waitFor();
  await page.getByText('热销').click();
  await page
    .getByText(/\d+已售/)
    .first()
    .waitFor();
  expect(gateway.sent(GOODS_AREA).at(-1)?.given).toMatchObject({pageSize: '4'});
});

test('goods far below are asked for when the buyer comes near, and once', async () => {
  const page = await openHome();
  await page.getByText('找店铺').waitFor();
  await page.waitForTimeout(500);
  expect(gateway.sent(GOODS_AREA)).toEqual([]);
  for (let times = 0; times < 4; times++) await scrollDown(page);
  await page.getByText('猜你想采').waitFor();
  await page
    .getByText(/\d+已售/)
    .first()
    .waitFor();
  expect(gateway.sent(GOODS_AREA)).toHaveLength(1);
  await page.getByRole('tab', {name: '资讯'}).click();
  await page
    .getByText(/\d+浏览/)
    .first()
    .waitFor();
});

test('after a refused template a pull brings the page, with the news that were lost', async () => {
  gateway.answer('GET', '/manage/mobile/informationMobile/list', {silence: 'cut', times: 1});
  gateway.answer('GET', ENTERPRISE, {code: 4004, message: '模板正在更新'});
  const page = await openHome();
  await page.getByRole('button', {name: '重试'}).waitFor();
  gateway.answer('GET', ENTERPRISE, {});
  await pullDown(page);
  await page.getByText('找店铺').waitFor();
  await page.getByText('资讯', {exact: true}).waitFor();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('another client mall opens in place; a refused one changes nothing', async () => {
  const page = await openHome(inMall(89, 2));
  const shortcut = page.getByText('特卖会场');
  await shortcut.waitFor();
  gateway.answer('GET', CLIENT, {code: 4004, message: '商城已关闭', times: 1});
  await shortcut.click();
  await page.getByText('商城已关闭').waitFor();
  expect(await shortcut.isVisible()).toBe(true);
  const asked = page.waitForRequest(/enterpriseCategory\?id=506$/);
  await shortcut.click();
  await page.getByText('返回优选').waitFor();
  await asked;
});

test('a shortcut leads into another enterprise mall, with its own categories and goods', async () => {
  const page = await openHome();
  await page.getByText('找店铺').waitFor();
  const {y} = (await page.getByText('找店铺').boundingBox())!;
  await drag(page, {x: 350, y}, {x: 50, y});
  gateway.answer('GET', '/template/shop/details', {delay: 300});
  gateway.answer('GET', ENTERPRISE, {delay: 1000, times: 1});
  const asked = page.waitForRequest(/enterpriseCategory\?id=505$/);
  await page.getByText('工业品商城').click();
  await page.locator('[aria-busy=true]').getByText('工业品商城').waitFor();
  // While the new mall is on its way, nothing of the old one stands under its name.
  await page.getByText('促销专场').waitFor({state: 'hidden', timeout: 1000});
  await page.getByText('返回企采').waitFor();
  expect(gateway.sent(ENTERPRISE)).toHaveLength(2);
  await asked;
});

test('the points mall has no way back as a main tab, and one as a page of its own', async () => {
  const tabs = [
    {type: 1, name: '首页'},
    {type: 8, name: '积分'},
  ];
  gateway.answer(
    'GET',
    ENTERPRISE,
    withBlocks(() => ({bottom: {details: tabs}})),
  );
  const page = await openHome(loggedIn(gateway));
  await page.getByText('积分商城').click();
  await page.getByRole('heading', {name: '积分商城'}).waitFor();
  const back = page.getByRole('button', {name: '返回'});
  expect(await back.isVisible()).toBe(false);
  await openPage(page, 'IntegralDetail', {validateId: 1, memberId: 1});
  await page.getByText('积分兑换').click();
  await reach(page, 'IntegralMall');
  await back.last().click();
  await reach(page, 'IntegralDetail');
});
