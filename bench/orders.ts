import type {Browser} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import type {Gateway} from '../sample-gateway/gateway';
import type {Call} from '../sample-gateway/route';
import {addOrder, ordersOf} from '../sample-gateway/state/orders';
import {loggedIn} from '../tests/app';
import {pressAndWatch} from './purchaseList';
import {enterApp, scrollThrough} from './tools';

const COUNT = 500;

/** Has the member look through 500 orders while they load and once they are there, and cancel one of the last. */
export async function measureOrders(browser: Browser, app: string, gateway: Gateway) {
  const place = {...gateway, member: members[0]} as unknown as Call;
  const own = ordersOf(place);
  for (let index = own.length; index < COUNT; index++) addOrder({...own[index % own.length]}, place);

  const page = await enterApp(browser, app, loggedIn(gateway));
  await page.getByRole('tab', {name: '我的'}).click();
  await page.getByText('全部', {exact: true}).last().click();
  // The first cards fill the screen; with the next ones there is something to scroll.
  await page.getByText('共1件商品').nth(5).waitFor();
  const loading = await scrollThrough(page);
  while (!(await page.getByText('没有更多啦~').count())) await scrollThrough(page);
  await page.evaluate(() => {
    for (const element of document.querySelectorAll('div')) element.scrollTop = 0;
  });
  await page.waitForTimeout(500);
  const loaded = await scrollThrough(page);

  await page.getByRole('button', {name: '取消订单'}).last().click();
  const calls = gateway.sent('/order/mobile/buyer/page').length;
  const cancelled = await pressAndWatch(page, () => page.getByRole('button', {name: '确定取消'}).click());
  const asked = gateway.sent('/order/mobile/buyer/page').length - calls;
  await page.context().close();
  return {loading, loaded, cancelled, asked};
}
