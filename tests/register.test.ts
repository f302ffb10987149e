import type {Page} from 'playwright-core';
import {codes} from '../sample-gateway/state/codes';
import {openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const REGISTER = '/member/mobile/register';
const PHONE = '13700137000';

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last().click();

async function fillFirstStep(page: Page) {
  await page.getByPlaceholder('请输入手机号码').fill(PHONE);
  await press(page, '获取验证码');
  await page.getByText(/^5\ds$/).waitFor();
  await page.getByPlaceholder('请输入验证码').last().fill(codes(gateway).get(PHONE)!);
  await page.getByPlaceholder('请输入登录密码').fill('flower2027');
  await page.getByPlaceholder('请再次输入密码').fill('flower2027');
  await page.getByRole('checkbox', {name: '阅读并同意'}).click();
}

async function logIn(page: Page, account: string, password: string) {
  await page.getByPlaceholder('请输入用户名/手机号').fill(account);
  await page.getByPlaceholder('请输入密码').last().fill(password);
  await page.keyboard.press('Enter');
}

test('a new member registers, loses nothing on the way, and logs in', async () => {
  const page = await start();
  await openPage(page, 'Login');
  await press(page, '快速注册');
  await fillFirstStep(page);
  await page.getByRole('link', {name: '《用户协议》'}).click();
  await reach(page, 'WebViewInfo');
  await press(page, '返回');
  await press(page, '下一步');
  await reach(page, 'Identity');
  await press(page, '下一步');
  await press(page, '继续完善商家认证');
  await page.getByText('请选择您要开展的业务').nth(1).waitFor();
  await page.getByRole('radio', {name: '采购商'}).click();
  await press(page, '继续完善商家认证');

  const company = page.getByRole('textbox', {name: '企业名称'});
  await page.getByRole('checkbox', {name: '项目工程'}).click();
  await press(page, '提交审核');
  await page.getByText('请填写企业名称').waitFor();
  await company.fill('杭州新芽花艺有限公司');
  await press(page, '返回');
  await reach(page, 'Business');
  await press(page, '继续完善商家认证');
  await reach(page, 'Store');
  expect(await company.inputValue()).toBe('杭州新芽花艺有限公司');
  await press(page, '提交审核');
  await reach(page, 'Complete');
  expect(gateway.sent(REGISTER).at(-1)?.given).toMatchObject({
    phone: PHONE,
    password: expect.not.stringContaining('flower'),
    memberRoleId: 3301,
    detail: {companyName: '杭州新芽花艺有限公司', companyType: 'LTD_1', purposes: [3], contacts: [{}]},
  });

  // The steps are gone, and with them what was entered there.
  await press(page, '返回');
  await reach(page, 'Login');
  expect(await page.evaluate(() => window.localStorage.getItem('registerData'))).toBeNull();
  await logIn(page, PHONE, 'flower2027');
  await page.getByRole('tab', {name: '我的'}).waitFor();
});

test('a lost connection is told, a number that has an account leads to the login and back to where one was', async () => {
  const page = await start();
  await openPage(page, 'InvitationCode');
  await openPage(page, 'Register');
  await fillFirstStep(page);
  gateway.answer('GET', `${REGISTER}/phone/check`, {silence: 'cut'});
  await press(page, '下一步');
  await page.getByText('网络超时').waitFor();
  gateway.answer('GET', `${REGISTER}/phone/check`, {});
  await page.getByPlaceholder('请输入手机号码').fill('13800138000');
  await press(page, '下一步');
  await press(page, '去登录');
  await logIn(page, '13800138000', 'velmora123');
  await reach(page, 'InvitationCode');
  expect(gateway.sent(REGISTER)).toHaveLength(0);
});
