import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'}).last();

const byArrow = (page: Page) => button(page, '返回').click();
const byBrowser = (page: Page) => page.goBack();
const SLOW = {delay: 1500, times: 1};

test.each([
  {
    what: 'a code for a new password',
    code: 'Passwordrecovery',
    params: {type: 'phone'},
    async ask(page: Page) {
      await page.getByRole('textbox').fill('13800138000');
      await button(page, '下一步').click();
    },
    method: 'POST',
    lookup: '/member/mobile/register/psw/phone/check',
    further: '/member/mobile/register/psw/sms',
    leave: byArrow,
  },
  {
    what: 'an application for a signature',
    code: 'Promotion',
    params: undefined,
    ask: (page: Page) => button(page, '申请电子签章').click(),
    method: 'GET',
    lookup: '/order/signature/auth/auth/state',
    further: '/order/mobile/signature/auth/apply',
    leave: byBrowser,
  },
] as const)('nobody gets $what who has gone back meanwhile', async road => {
  const {code, params, ask, method, lookup, further, leave} = road;
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'HelpCenter');
  await openPage(page, code, params);
  await reach(page, code);
  gateway.answer(method, lookup, SLOW);
  const answered = page.waitForResponse(
    response => response.url().endsWith(lookup) && response.request().method() === method,
  );
  await ask(page);
  await leave(page);
  await reach(page, 'HelpCenter');
  await answered;
  await page.waitForTimeout(500);
  expect(gateway.sent(further)).toEqual([]);
  expect(await page.title()).toBe('HelpCenter');
  expect(await page.getByText('操作成功').count()).toBe(0);
});

test.each([
  ["the header's arrow", byArrow],
  ["the browser's way back", byBrowser],
])('who leaves a withdrawal by %s hears of it, and finds the new balance', async (_, leave) => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'AccountDetail');
  await button(page, '提现 >').click();
  await page.getByText('杭州云栖商贸有限公司').waitFor();
  await page.getByRole('textbox', {name: '提现金额(元)'}).fill('650.5');
  gateway.answer('POST', '/pay/mobile/assetAccount/cashOut', SLOW);
  // The way back comes before the money is locked.
  gateway.answer('GET', '/pay/mobile/assetAccount/getPlatFormAssetAccount', {
    data: (account: object) => ({...account, lockBalance: 0}),
    times: 1,
  });
  await button(page, '确认提现').click();
  await leave(page);
  await page.getByText('提现申请已提交，请等待审核').waitFor();
  await page.getByText('8,000.00').waitFor();
});

test('an order that was made beneath another page is told there, and paid on the way back', async () => {
  const page = await start({}, loggedIn(gateway));
  const rule = {code: 1000, message: '', data: {processEnum: 24}};
  gateway.answer('GET', '/order/mobile/trading/rules/by/product/id', rule);
  await openPage(page, 'GeneratedOrder', {id: 7201});
  await button(page, /^交付地址/).click();
  await button(page, /^陈工/).click();
  await button(page, /^其他要求/).click();
  await button(page, '确定').click();
  gateway.answer('POST', '/order/mobile/procurement/order/add', SLOW);
  await button(page, '提交').click();
  await openPage(page, 'HelpCenter');
  await page.getByText('提交生产订单成功').waitFor();
  expect(await page.title()).toBe('HelpCenter');
  await byArrow(page);
  await page.getByText('3193', {exact: true}).waitFor();
  await reach(page, 'WorkbenchPayOrder');
});
