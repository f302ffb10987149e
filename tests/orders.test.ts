import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {moveOn, ordersOf, sendOrders} from '../sample-gateway/state/orders';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).click();
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

async function openOrders(Index: number) {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'MycommodityList', {Index});
  await reach(page, 'MycommodityList');
  return page;
}

/** Finds the order of that number alone. */
async function search(page: Page, orderNo: string) {
  await page.getByLabel('请输入商品名称/订单编号/店铺名称').fill(orderNo);
  await page.keyboard.press('Enter');
}

test('an order is paid, received and bought again; each list shows at once what has become of it', async () => {
  const page = await openOrders(4);
  await search(page, 'CG7005');
  await page.getByText('￥997.50').waitFor();
  await button(page, '去支付').click();
  await button(page, '去支付').last().click();
  await button(page, '确定').click();
  await page.getByText('请选择支付类型').waitFor();
  await page.getByRole('radio', {name: '余额支付'}).click();
  await button(page, '确定').click();
  // Whoever turns back finds the order with all that he could do there.
  await page.getByLabel('返回').filter({visible: true}).last().click();
  await button(page, '取消订单').last().waitFor();
  await button(page, '去支付').last().click();
  await button(page, '确定').click();
  await button(page, '确认支付').click();
  await page.getByLabel('请输入支付密码').fill('135790');
  await page.getByText('支付成功').waitFor();

  sendOrders(gateway, Infinity);
  await openPage(page, 'MycommodityList', {Index: 6});
  await search(page, 'CG7005');
  await button(page, '确认收货').click();
  await page.getByText('SF7005').waitFor();
  await button(page, '确认收货').click();
  await button(page, '确认').click();
  await page.getByText('没有相关订单').waitFor();
  await tab(page, '全部');
  await page.getByText('已完成').waitFor();
  await button(page, '再次购买').click();
  await reach(page, 'Purchase');
});

test('an order is cancelled with a reason: its card goes, the others stay as they are', async () => {
  const page = await openOrders(4);
  await page.getByText('￥997.50').waitFor();
  const lists = gateway.sent('/order/mobile/buyer/validate/pay/page').length;
  await button(page, '取消订单').nth(1).click();
  await page.getByRole('radio', {name: '运费太高'}).click();
  await button(page, '确定取消').click();
  await page.getByText('￥997.50').waitFor({state: 'detached'});
  expect(gateway.sent('/order/mobile/buyer/cancel')[0].given).toEqual({orderId: 7005, reason: '运费太高'});
  expect(gateway.sent('/order/mobile/buyer/validate/pay/page')).toHaveLength(lists + 1);
  await tab(page, '全部');
  await search(page, 'CG7005');
  await page.getByText('已取消').waitFor();
});

test('an order that was cancelled on another phone is not cancelled again, and leaves the list', async () => {
  const page = await openOrders(4);
  await page.getByText('￥997.50').waitFor();
  const orders = ordersOf({world: gateway.world, member: members[0]} as never);
  const cancelElsewhere = (id: number) => moveOn(orders.find(({orderId}) => orderId === id)!, 'cancelled');
  cancelElsewhere(7005);
  await button(page, '取消订单').nth(1).click();
  await button(page, '确定取消').click();
  await page.getByText('订单状态为“已取消”，不能进行此操作').waitFor();
  await page.getByText('￥997.50').waitFor({state: 'detached'});
  await button(page, '确定取消').waitFor({state: 'detached'});

  // So it is on the order's own page.
  await openPage(page, 'MycommodityDetails', {orderId: 7004, showCancel: true});
  await reach(page, 'MycommodityDetails');
  await button(page, '取消订单').last().click();
  cancelElsewhere(7004);
  await button(page, '确定取消').last().click();
  await button(page, '删除订单').click();
});

test('whoever goes back from an order by its arrow can go forward to it again', async () => {
  const page = await openOrders(4);
  await page.getByText('￥997.50').click();
  await reach(page, 'MycommodityDetails');
  await page.getByRole('button', {name: '返回'}).last().click();
  await reach(page, 'MycommodityList');
  await page.goForward();
  await reach(page, 'MycommodityDetails');
});
