import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const KETTLE = '海岚 双层防烫电热水壶 1.7升';
const WRENCHES = '固岩 棘轮快速扳手 12件套';
const CREATE = '/order/mobile/create/buyer';
const FREIGHT = '/order/buyer/product/free/freight';
const POINTS = '/order/mobile/create/lrc/list';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).first();
const confirm = (page: Page) => page.getByRole('button', {name: /^确[定认]$/}).last();

/** The confirmation of an order of these goods from the purchase list. */
async function settle(goods: string[]) {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Purchase');
  for (const name of goods) await page.getByRole('checkbox', {name}).click();
  await button(page, /^结算\(/).click();
  await page.getByRole('heading', {name: '确定订单'}).waitFor();
  return page;
}

async function payByBalance(page: Page) {
  await button(page, /^支付方式/).click();
  await page.getByRole('radio', {name: '余额支付'}).click();
  await confirm(page).click();
}

test('the order goes out as it is on screen: coupons, points, remark, delivery time, total', async () => {
  const page = await settle([KETTLE, WRENCHES]);
  const reopenCoupons = async () => {
    await page.getByRole('button', {name: '关闭'}).last().click();
    await button(page, /^优惠券/).click();
  };
  await button(page, /^优惠券/).click();
  // The only one is taken out, but not confirmed: it is still in the order, and ticked again. What is added stays.
  await page.getByRole('checkbox', {name: '平台老客券'}).click();
  await reopenCoupons();
  await page.getByRole('checkbox', {name: '店铺满减券'}).first().click();
  await reopenCoupons();
  // What the points are worth is asked for anew then. What is ticked meanwhile stays.
  gateway.answer('POST', POINTS, {delay: 1500});
  const renewed = page.waitForResponse(response => response.url().endsWith(POINTS));
  await confirm(page).click();
  await button(page, /^积分抵扣/).click();
  await page.getByRole('checkbox', {name: /^海岚/}).click();
  await renewed;
  await confirm(page).click();
  await button(page, /^送货时间/).click();
  await button(page, /请选择日期/).click();
  await confirm(page).click();
  await confirm(page).click();
  await page.getByRole('textbox', {name: '留言'}).last().fill('请放前台');
  await payByBalance(page);

  const total = await page.getByText('实付：').locator('..').textContent();
  await button(page, '提交订单').click();
  await page.getByRole('heading', {name: '确定订单'}).waitFor({state: 'hidden'});
  const [{given}, ...others] = gateway.sent(CREATE);
  expect(others).toEqual([]);
  expect(given).toMatchObject({
    payChannel: 4,
    totalAmount: total?.replace('实付：￥', ''),
    couponAmount: '22.00',
    coupons: [{couponId: 722}, {couponId: 723, vendorMemberId: 4001}],
    deductions: [{vendorMemberId: 4001}],
    deliverTimes: [{vendorMemberId: 4001}, {vendorMemberId: 4009, deliverTime: null, remark: '请放前台'}],
    consignee: {consigneeId: 6501},
  });
});

test('who buys something else while an order is in preparation, from a link for example, orders that', async () => {
  const page = await settle([KETTLE]);
  await button(page, /^配送/).waitFor();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1206});
  await button(page, '立即购买').click();
  await confirm(page).click();
  await reach(page, 'ConfirmOrder');
  await page.getByText('安磐').last().waitFor();
  expect(await page.getByText(KETTLE).filter({visible: true}).count()).toBe(0);
});

test('without its freight no order goes out: the press asks for it again and says why', async () => {
  gateway.answer('POST', FREIGHT, {code: 1001, message: '运费计算失败', times: 1});
  const page = await settle([WRENCHES]);
  await button(page, /^配送/).click();
  await page.getByText('运费： 暂无').waitFor();
  await confirm(page).click();
  await payByBalance(page);
  await button(page, '提交订单').click();
  await page.getByText('运费计算失败').waitFor();
  await page.getByText('+￥12.00').waitFor();
  expect(gateway.sent(CREATE)).toEqual([]);
  await button(page, '提交订单').click();
  await page.getByRole('heading', {name: '确定订单'}).waitFor({state: 'hidden'});
});

test('goods that must be fetched in another province can be had at a place nearby', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1206});
  await button(page, '立即购买').click();
  await confirm(page).click();
  await page.getByRole('heading', {name: '确定订单'}).waitFor();
  await button(page, '提交订单').click();
  await page.getByText('商品不在配送范围').waitFor();

  await button(page, /^配送/).click();
  await button(page, /安磐济南自提点/).click();
  await page.getByRole('radio', {name: /安磐杭州自提点/}).click();
  await confirm(page).click();
  await page.getByText(/安磐杭州自提点/).waitFor();
  await confirm(page).click();
  await button(page, '提交订单').click();
  await page.getByRole('heading', {name: '确定订单'}).waitFor({state: 'hidden'});
  expect(gateway.sent(CREATE).at(-1)?.given).toMatchObject({
    storeId: 2024,
    products: [{addressId: 40241, deliveryType: 2}],
  });

  // Nothing there invites to order the same once more.
  await page.goBack();
  await reach(page, 'StocksSourcingDetail');
  await confirm(page).waitFor({state: 'hidden'});
});
