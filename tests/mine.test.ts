import type {Page} from 'playwright-core';
import {ENTERED, loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
const footprint = (page: Page, count: number) => button(page, new RegExp(`^${count} ?足迹$`));

test('goods that were looked at are counted, and forgotten one by one or all at once', async () => {
  const page = await start({}, loggedIn(gateway));
  await page.getByRole('tab', {name: '我的'}).click();
  await footprint(page, 14).waitFor();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1002});
  await page.getByRole('button', {name: '立即购买'}).waitFor();
  await button(page, '返回').click();
  await footprint(page, 15).click();

  await button(page, '编辑').click();
  await button(page, '删除').click();
  await page.getByText('请选择要删除的记录').waitFor();
  await page.getByRole('checkbox').first().click();
  await button(page, '删除').click();
  await page.getByText('删除成功').waitFor();
  await button(page, '返回').click();
  await footprint(page, 14).click();

  await button(page, '编辑').click();
  await button(page, '清空').click();
  await button(page, '确认').click();
  await button(page, '去逛逛').waitFor();
});

test('guests see no numbers, and log in where something is theirs alone', async () => {
  const page = await start({}, ENTERED);
  // His finger rests on the tab for a while.
  await page.getByRole('tab', {name: '我的'}).click({delay: 800});
  await footprint(page, 0).waitFor();
  expect(gateway.sent('/search/mobile/shop/browseRecord/getBrowseRecordList')).toEqual([]);
  await button(page, 'e账户').click();
  await reach(page, 'Login');
});

test('a new e-account is made first, and its opening goes on where it stands', async () => {
  const page = await start({viewport: {width: 390, height: 560}}, loggedIn(gateway));
  gateway.answer('POST', '/pay/allInPay/getMemberInfo', {delay: 1000});
  await openPage(page, 'Mine');
  await button(page, 'e账户').click();
  // Meanwhile the page is covered as it stands on the screen, not what has scrolled in it.
  const spinner = await page.getByRole('progressbar').first().boundingBox();
  const tabs = await page.getByRole('tablist').boundingBox();
  expect(spinner!.y + spinner!.height / 2).toBeCloseTo(tabs!.y / 2, -1);
  await reach(page, 'EnterpriseAuth');
  expect(gateway.sent('/pay/allInPay/createMember')).toHaveLength(1);
});
