import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();

test('what a member changes of his data stands on its page; a refusal keeps what was typed', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'MemberInfo');
  await button(page, '修改').click();
  const name = page.getByRole('textbox', {name: '企业名称'});
  await name.fill(' ');
  await page.getByRole('checkbox', {name: '门店零售'}).click();
  await button(page, '提交审核').click();
  await page.getByText('请填写企业名称').waitFor();
  await name.fill('杭州云栖贸易集团');
  await button(page, '提交审核').click();
  await reach(page, 'MemberInfo');
  await page.getByText('杭州云栖贸易集团').waitFor();
  await page.getByText('办公自用门店零售项目工程').waitFor();
  await page.getByText('浙江省杭州市西湖区').waitFor();
  // The form that is sent doesn't come up again.
  const address = page.url();
  await page.goForward();
  await page.waitForURL(address);
});

test('an application for a shop is under review once it is sent', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'MemberInfoDetail', {upperMemberId: 4005, upperRoleId: 4205});
  await button(page, '立即加入').click();
  await page.getByRole('textbox', {name: '联系人'}).fill('林夏');
  await button(page, '提交审核').click();
  await reach(page, 'ShopApply');
  await button(page, '审核中').waitFor();
});

test('a record shows its newest rows, then all of them, each once', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'EquityRecord', {upperMemberId: 4001, upperRoleId: 4201, isShop: true});
  await page.getByRole('tab', {name: '使用'}).click();
  const rows = page.getByText(/^-\d+$/);
  await button(page, '查看更多').waitFor();
  expect(await rows.count()).toBe(3);
  await button(page, '查看更多').click();
  await page.getByText('没有更多啦~').waitFor();
  expect(await rows.count()).toBe(9);
});
