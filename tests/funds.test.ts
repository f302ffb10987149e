import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {codes} from '../sample-gateway/state/codes';
import {loggedIn, openPage, reach, restart, setUpApp} from './app';

const {gateway, start} = setUpApp();

const CHENHE = members[2].phone;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();

/** On the page of an account: an amount, and the way to pay it. */
async function recharge(page: Page, amount: string) {
  // Before the account is there, a press does nothing.
  await page
    .getByText(/^[\d,]+\.\d\d$/)
    .last()
    .waitFor();
  await button(page, /^充值$/).click();
  const field = page.getByRole('textbox', {name: '充值金额(元)'});
  await field.fill('12.345');
  await button(page, '下一步').click();
  await page.getByText('请正确输入金额').waitFor();
  await field.fill(amount);
  await button(page, '下一步').click();
}

test('the account that was tapped is recharged once, though the app was closed before it was paid', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'CaptialAccountManage');
  await button(page, /宁波海岚电器有限公司.*69\.90/).click();
  await recharge(page, '50.5');
  await button(page, '确定').click();
  await button(page, '支付成功').waitFor();
  await restart(page);
  await openPage(page, 'CaptialAccountManage');
  await button(page, /宁波海岚电器有限公司.*69\.90/).click();
  await recharge(page, '50.5');
  await button(page, '确定').click();
  await button(page, '取消支付').click();
  await button(page, '确定').click();
  await button(page, '支付成功').click();
  await page.getByText('120.40').waitFor();
  await button(page, '充值记录').click();
  await page.getByText('+50.5').first().waitFor();
  await button(page, /\+50\.5 ?支付成功/).click();
  await page.getByText('+ 50.50').first().waitFor();
});

test('a withdrawal goes to the bank account on record and locks its amount', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'AccountDetail');
  await button(page, '提现 >').click();
  await page.getByText('杭州云栖商贸有限公司').waitFor();
  const money = page.getByRole('textbox', {name: '提现金额(元)'});
  await money.fill('8650.51');
  expect(await button(page, '确认提现').isDisabled()).toBe(true);
  await money.fill('650.5');
  await button(page, '确认提现').click();
  await reach(page, 'AccountDetail');
  await page.getByText('8,000.00').waitFor();
});

test('a login that runs out keeps a withdrawal as it was typed; a lost answer does not double it', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'AccountDetail');
  await button(page, '提现 >').click();
  await page.getByText('杭州云栖商贸有限公司').waitFor();
  await page.getByRole('textbox', {name: '提现金额(元)'}).fill('650.5');
  const path = '/pay/mobile/assetAccount/cashOut';
  gateway.answer('POST', path, {code: 1101, message: '登录已失效，请重新登录', times: 1});
  await button(page, '确认提现').click();
  await page.getByPlaceholder('请输入用户名/手机号').fill(members[0].phone);
  await page.getByPlaceholder('请输入密码').fill(members[0].password);
  await button(page, /^登录$/).click();

  // It has arrived, but nobody hears of it.
  gateway.answer('POST', path, {body: '<html>', times: 1});
  await button(page, '确认提现').click();
  await page.getByText('网络错误').waitFor();
  await button(page, '确认提现').click();
  await button(page, '去查看').click();
  await page.getByText('-650.5').waitFor();
  expect(gateway.sent(path)).toHaveLength(2);
});

test('the e-account takes money by the code from a text message; a wrong code can be corrected', async () => {
  const page = await start({}, loggedIn(gateway, CHENHE));
  await openPage(page, 'AccountDetail', {bizUserId: 'velmora-3003'});
  await recharge(page, '100');
  // Where the mini program doesn't open, the amount is still there for another way.
  await page.getByRole('radio', {name: '微信小程序'}).click();
  await button(page, '确定').click();
  await button(page, '打开失败').click();
  await button(page, '下一步').click();
  await page.getByRole('radio', {name: '快捷支付'}).click();
  await button(page, '确定').click();
  const code = page.getByLabel('请输入验证码');
  await page.getByText(/秒后重新发送/).waitFor();
  expect(gateway.sent('/pay/mobile/eAccount/allInPay/reSendPayCode')).toEqual([]);
  await code.fill('000000');
  await page.getByText('验证码错误或已失效').waitFor();
  await code.fill('');
  await code.fill(codes(gateway).get(CHENHE)!);
  await reach(page, 'AccountDetail');
  await page.getByText('+100.00').waitFor();
});
