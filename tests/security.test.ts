import type {Page} from 'playwright-core';
import {codes} from '../sample-gateway/state/codes';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const PHONE = '13800138000';
const SECURITY = '/member/mobile/security';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last().click();

/** Has a code sent and gives it. */
async function askForCode(page: Page, path: string, receiver = PHONE) {
  const sent = page.waitForResponse(response => response.url().endsWith(SECURITY + path));
  await press(page, '获取验证码');
  await sent;
  return codes(gateway).get(receiver)!;
}

async function openSafe(phone = PHONE) {
  const page = await start({}, loggedIn(gateway, phone));
  await openPage(page, 'AccountSafe');
  return page;
}

test('a new pay password takes a code from the bound phone, and then counts', async () => {
  const page = await openSafe();
  await press(page, /^支付密码修改/);
  expect(await page.getByLabel('当前绑定手机号').isEditable()).toBe(false);
  await page.getByPlaceholder('请输入验证码').fill(await askForCode(page, '/pay/sms'));
  await press(page, '确定');
  const [first, second] = ['输入新的支付密码', '请再次输入新的支付密码'].map(name =>
    page.getByPlaceholder(name, {exact: true}),
  );
  await first.fill('abc123');
  await press(page, '确定');
  await page.getByRole('alert').getByText('密码为6位数字，不能使用简单密码').waitFor();
  await first.fill('246813');
  await second.fill('246813');
  await press(page, '确定');
  await reach(page, 'AccountSafe');

  await openPage(page, 'Verifys', {type: 'password'});
  await press(page, /^支付密码验证/);
  await page.getByLabel('请输入支付密码').fill('135790');
  await page.getByText('支付密码错误，还可以输入4次').waitFor();
  await page.getByLabel('请输入支付密码').fill('246813');
  await reach(page, 'Password');
});

test('another phone number is taken once the member has proved who he is', async () => {
  const page = await openSafe();
  await press(page, /^手机号修改/);
  await press(page, /^linxia@velmora.example/);
  const code = await askForCode(page, '/phone/email', 'linxia@velmora.example');
  await page.getByLabel('请输入验证码').fill(code);
  await reach(page, 'Phone');
  await press(page, '获取验证码');
  await page.getByText('请输入您的新手机号码').waitFor();
  const phone = page.getByPlaceholder('请输入手机号码');
  await phone.fill('13800138001');
  await press(page, '获取验证码');
  await page.getByText('该手机号码已被注册').waitFor();
  await phone.fill('13700137000');
  const newCode = await askForCode(page, '/phone/sms/tonew', '13700137000');
  await page.getByPlaceholder('请输入验证码').fill(newCode);
  await press(page, '确定');
  await page.getByText('+86 13700137000').waitFor();
});

test('a new mail address stands in the profile at once', async () => {
  const page = await openSafe();
  await press(page, /^邮箱修改/);
  await press(page, /^\+86 /);
  await page.getByLabel('请输入验证码').fill(await askForCode(page, '/email/sms'));
  await page.getByPlaceholder('请输入您的邮箱').fill('new@velmora.example');
  const code = await askForCode(page, '/email/email/tonew', 'new@velmora.example');
  await page.getByPlaceholder('请输入验证码').fill(code);
  await press(page, '确定');
  await reach(page, 'AccountSafe');
  await openPage(page, 'Userinfo');
  await page.getByText('new@velmora.example').last().waitFor();
  expect(await page.getByText('linxia@velmora.example').isVisible()).toBe(false);
});

test('two photos of his card tell who the member is', async () => {
  const page = await openSafe('13800138002');
  await press(page, /^实名认证/);
  await page.getByRole('checkbox').click();
  for (const side of ['人像面', '国徽面']) {
    const chooser = page.waitForEvent('filechooser');
    await press(page, side);
    await page.getByText('相册').last().click();
    await (await chooser).setFiles('assets/images/icon.png');
    await page.getByRole('button', {name: side}).waitFor({state: 'detached'});
  }
  await page.getByText('陈禾').waitFor();
  await press(page, '提交');
  await press(page, '返回');
  await page.getByText('您已通过实名认证').waitFor();
  await press(page, '返回');
  await page.getByText('已认证').waitFor();
});

test.each([
  [PHONE, 'LogOffFail', /还有\d+笔订单未完成/],
  ['13800138001', 'LogOffSuccess', '提交成功'],
])('whether the account of %s can be closed is what the gateway says', async (phone, outcome, text) => {
  const page = await openSafe(phone);
  await press(page, /^账号注销/);
  await press(page, '下一步');
  await page.getByRole('textbox').fill('不再使用');
  await press(page, '下一步');
  await page.getByRole('textbox', {name: '验证码'}).fill(await askForCode(page, '/logoff/sms', phone));
  await press(page, '确认注销');
  await reach(page, outcome);
  await page.getByText(text).waitFor();
  // The page says it; a toast would only cover that.
  expect(await page.getByText('账号不满足注销条件').isVisible()).toBe(false);
  expect(gateway.sent(`${SECURITY}/logoff`).map(({given}) => given.reason)).toEqual(['不再使用']);
});
