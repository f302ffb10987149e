import type {Page} from 'playwright-core';
import {openPage, setUpApp} from './app';

const {gateway, start} = setUpApp();

type Line = Record<string, unknown> & {activityDetails: {activityType: number; recordId?: number}[]};
type Console = {app: {stores: {purchaseOrderStore: {shopMessageStore: Record<string, Line[]>}}}};

async function logIn(page: Page) {
  await page.locator('input:visible').first().fill('13800138000');
  await page.locator('input[type=password]:visible').fill('velmora123');
  await page.keyboard.press('Enter');
  await page.waitForFunction(() => localStorage.getItem('USER_INFO'));
}

async function startAsMember(): Promise<Page> {
  const page = await start();
  await openPage(page, 'Login');
  await logIn(page);
  return page;
}

/** What checkout has been handed. */
async function orderedLine(page: Page) {
  const handed = await page.waitForFunction(() => {
    const {shopMessageStore} = (window as unknown as Console).app.stores.purchaseOrderStore;
    const lines = Object.values(shopMessageStore).flat();
    return lines.length > 0 && lines;
  });
  const lines = (await handed.jsonValue()) as Line[];
  expect(lines).toHaveLength(1);
  return lines[0];
}

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();

test('goods are chosen, put into the purchase list and bought at once', async () => {
  const page = await startAsMember();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1122});
  await page.getByText('已选').click();
  await page.getByRole('radio', {name: '浅灰'}).click();
  await press(page, '增加');
  // The first answer is there before the second tap.
  await page.getByRole('button', {name: '加入进货单'}).last().dblclick({delay: 100});
  await page.getByText('已成功添加到进货单').waitFor();
  const [{given}, ...others] = gateway.sent('/search/shop/purchase/saveOrUpdatePurchase');
  expect(given).toMatchObject({commodityUnitPriceId: 112202, count: 2});
  expect(others).toEqual([]);
  await press(page, '立即购买');
  expect(await orderedLine(page)).toMatchObject({skuId: 112202, count: 2});
});

test('goods go to no address that has been deleted above their page', async () => {
  const page = await startAsMember();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1122});
  await page.getByText('浙江省杭州市西湖区西溪街道').waitFor();
  await openPage(page, 'AddressList');
  await page.getByText('文三路478号华星时代广场12层').waitFor();
  // It lies beside the entry until that is swiped.
  await page.getByRole('button', {name: '删除'}).first().dispatchEvent('click');
  await press(page, '确认');
  await page.getByText('删除成功').waitFor();
  await press(page, '返回');
  await page.getByText('浙江省杭州市滨江区长河街道').waitFor();
});

test('a friend’s link leads into his group', async () => {
  const page = await startAsMember();
  const link = {commodityId: '1070', h5ShopId: '88', h5TeamId: '8504'};
  await openPage(page, 'StocksSourcingDetailGroup', link);
  await press(page, /继续参与TA的拼团/);
  await press(page, '参与拼团');
  const {isGroupPurchasing, activityDetails} = await orderedLine(page);
  expect(isGroupPurchasing).toBe(true);
  expect(activityDetails.find(({activityType}) => activityType === 9)?.recordId).toBe(8504);
});

test('a refusal to name the open groups is told', async () => {
  const groups = '/marketing/mobile/activity/order/group/purchase/list';
  gateway.answer('POST', groups, {code: 4004, message: '拼团正在维护'});
  const page = await startAsMember();
  await openPage(page, 'StocksSourcingDetailGroup', {commodityId: 1070});
  await page.getByText('拼团正在维护').waitFor();
});

test('a price is asked for, and points are exchanged', async () => {
  const page = await startAsMember();
  await openPage(page, 'SoleSourcingDetail', {commodityId: 1027});
  await press(page, '在线询价');
  await press(page, '确认');
  const draft = await page.waitForFunction(() => JSON.parse(localStorage.getItem('ADD_INQUIRY') ?? 'null'));
  expect(await draft.jsonValue()).toMatchObject({
    inquiryListProductRequests: [{productId: 102701, commodityId: 1027, purchaseCount: 1}],
  });

  await openPage(page, 'PointsSourcingDetail', {commodityId: 5003});
  await press(page, '立即兑换');
  await press(page, '确定');
  // The page that orders them has opened above.
  await page.getByRole('button', {name: '确定'}).waitFor({state: 'hidden'});
});

test('goods of which nothing is left to choose are not asked a price for', async () => {
  const goods = '/search/mobile/shop/store/getCommodityDetail';
  gateway.answer('GET', goods, {data: (known: object) => ({...known, unitPricePicList: []})});
  const page = await startAsMember();
  await openPage(page, 'SoleSourcingDetail', {commodityId: 1027});
  await press(page, '在线询价');
  expect(await page.getByRole('button', {name: '商品已售罄'}).isDisabled()).toBe(true);
});

test('goods off the shelf can be looked at, but not had', async () => {
  const goods = '/search/mobile/shop/store/getCommodityDetail';
  gateway.answer('GET', goods, {data: (known: object) => ({...known, isPublish: false})});
  const page = await startAsMember();
  await openPage(page, 'PointsSourcingDetail', {commodityId: 5003});
  await press(page, /^已选/);
  // The page has such a button at its foot, and so has the panel.
  await page.getByRole('button', {name: '商品已下架', disabled: true}).nth(1).waitFor();
});

test('goods that did not load are asked for again', async () => {
  gateway.answer('GET', '/search/mobile/shop/store/getCommodityDetail', {status: 500, times: 1});
  const page = await start();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await press(page, '重试');
  await page.getByRole('heading', {name: '海岚 双层防烫电热水壶 1.7升'}).waitFor();
});

test('a visitor who buys logs in and is back with the goods, which now go to his own address', async () => {
  const page = await start();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await page.getByText(/^北京市/).waitFor();
  await press(page, '立即购买');
  await logIn(page);
  await page.getByText('浙江省杭州市西湖区西溪街道').waitFor();
});

test('a visitor’s district that did not load is asked for at his next visit', async () => {
  gateway.answer('GET', '/manage/mobile/area/findByPCode', {status: 500, times: 1});
  const page = await start();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await page.getByText('北京市', {exact: true}).waitFor();
  await press(page, '返回');
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await page.getByText(/^北京市.+区/).waitFor();
});
