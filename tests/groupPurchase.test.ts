import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {ENTERED, loggedIn, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();

test('the last buyer of a group completes it; his order says so and invites nobody', async () => {
  const mall = {...(ENTERED.SHOP_AND_SITE as object), id: 89, shopId: 89, property: 2};
  const page = await start({}, {...loggedIn(gateway, members[2].phone), SHOP_AND_SITE: mall});
  // The mall greets its buyer with coupons.
  await press(page, '关闭');
  await page.getByText('木屿 网布职员椅').click();
  await page.getByText('3人在拼团，可直接参与').click();
  await page.getByText('还差1人拼成').waitFor();
  await press(page, '参与拼团');
  await page.getByRole('radio', {name: '浅灰'}).click();
  await press(page, '参与拼团');
  await reach(page, 'ConfirmOrder');
  await press(page, /^支付方式/);
  await page.getByRole('radio', {name: '支付宝'}).click();
  await press(page, '确定');
  await press(page, '提交订单');
  await press(page, '支付成功');
  await press(page, '查看详情');
  await page.getByText('恭喜你，拼团成功').waitFor();
  await press(page, '返回');
  await reach(page, 'MycommodityList');
  await page.getByRole('button', {name: '申请售后'}).first().waitFor();
  expect(await page.getByText('还差0人').count()).toBe(0);
});
