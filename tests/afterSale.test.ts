import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last().click();
const SUMMARY = 'App售后退货申请单';
const SAVE = '/as/mobile/returnGoods/saveByConsumer';

test('goods of an order are returned: applied for, submitted, and waiting to be sent', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'MycommodityDetails', {orderId: 7012, showAfterSales: true});
  await press(page, '申请售后');
  await page.getByRole('radio', {name: '退货'}).click();
  await page.getByRole('checkbox').click();
  await press(page, '下一步');

  // Two were bought; one goes back.
  await press(page, '减少');
  await press(page, '提交退货单');
  await page.getByText('请输入退货原因').waitFor();
  await page.getByRole('button', {name: '退货原因'}).click();
  await page.getByRole('radio', {name: '七天无理由退货'}).click();
  await page.getByRole('button', {name: '退货方式'}).click();
  await page.getByRole('radio', {name: '自行寄回'}).click();
  await page.getByText('云栖退货组').waitFor();
  gateway.answer('POST', SAVE, {code: 1001, message: '系统繁忙', times: 1});
  await press(page, '提交退货单');
  await page.getByText('系统繁忙').waitFor();
  await press(page, '提交退货单');
  await reach(page, 'MycommodityDetails');
  const [, {given}] = gateway.sent(SAVE);
  expect(given.returnGoodsList).toEqual([expect.objectContaining({orderRecordId: 701201, returnCount: 1})]);

  await openPage(page, 'RefundPrSubmit');
  await page.getByRole('link', {name: SUMMARY}).waitFor();
  await page.getByRole('button', {name: '提交', exact: true}).first().click();
  await page.getByText('提交退货单').waitFor();
  await press(page, '提交');
  await reach(page, 'RefundPrSubmit');
  await page.getByRole('link', {name: SUMMARY}).waitFor({state: 'detached'});
  await press(page, '待提交退货申请单');
  await page.getByRole('radio', {name: '待退货发货'}).click();
  await page.getByRole('link', {name: SUMMARY}).waitFor();
});
