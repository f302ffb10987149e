import type {Page} from 'playwright-core';
import {codes} from '../sample-gateway/state/codes';
import {ENTERED, loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, open, start} = setUpApp();

const LOGIN = '/member/mobile/login';

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();

async function typeLogin(page: Page, account: string, password = 'velmora123') {
  await page.getByPlaceholder('请输入用户名/手机号').fill(account);
  await page.keyboard.press('Enter');
  await page.keyboard.type(password);
}

/** The gateway ends the login, and a page learns of it. */
async function endLogin(page: Page) {
  gateway.answer('GET', '/member/mobile/login/reget', {code: 1101, times: 1});
  await page.evaluate(() =>
    (window as never as {app: {stores: {userStore: {refreshUserInfo(): Promise<void>}}}}).app.stores.userStore
      .refreshUserInfo()
      .catch(() => undefined),
  );
}

test('a page that asks for a login has all that was typed in it when the buyer is back', async () => {
  const page = await start();
  await openPage(page, 'Passwordrecovery', {type: 'mail'});
  await page.getByPlaceholder('请输入邮箱账号').fill('linxia@velmora.example');
  await openPage(page, 'Login');

  await typeLogin(page, '13800138000', 'velmora124');
  await press(page, '登录');
  await page.getByRole('alert').getByText('账号或密码错误').waitFor();
  await page.getByPlaceholder('请输入密码').fill('velmora123');
  await page.keyboard.press('Enter');

  await page.getByRole('heading', {name: '邮箱找回'}).waitFor();
  expect(await page.getByPlaceholder('请输入邮箱账号').inputValue()).toBe('linxia@velmora.example');
  await press(page, '返回');
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('a login that ends in the middle of a form is renewed by a code, and the form is as it was', async () => {
  const page = await start();
  await openPage(page, 'Passwordrecovery', {type: 'mail'});
  await page.getByPlaceholder('请输入邮箱账号').fill('linxia@velmora.example');
  gateway.answer('POST', '/member/mobile/register/psw/email', {code: 1101, times: 1});
  await press(page, '下一步');

  await page.getByRole('tab', {name: '手机号码登录'}).click();
  await page.getByPlaceholder('请输入手机号').fill('1380013800');
  await press(page, '快速注册');
  await press(page, '返回');
  await page.getByRole('tab', {name: '手机号码登录', selected: true}).waitFor();
  await press(page, '获取验证码');
  await page.getByText('请输入11位手机号码').waitFor();
  expect(gateway.sent('/member/mobile/login/sendsms')).toHaveLength(0);
  await page.getByPlaceholder('请输入手机号').fill('+86 138 0013 8000');
  await press(page, '获取验证码');
  await page.getByText(/^5\ds$/).waitFor();
  await page.getByPlaceholder('请输入验证码').fill(codes(gateway).get('13800138000')!);
  await press(page, '登录');

  await page.getByRole('heading', {name: '邮箱找回'}).waitFor();
  expect(await page.getByPlaceholder('请输入邮箱账号').inputValue()).toBe('linxia@velmora.example');
  await press(page, '下一步');
  await page.getByRole('heading', {name: '输入收到的验证码'}).waitFor();
});

test('a login that ends on a main tab leads back to that tab, without a second page above it', async () => {
  const page = await start();
  await page.getByRole('tab', {name: '我的'}).click();
  await endLogin(page);
  await typeLogin(page, 'linxia');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', {name: '我的', selected: true}).waitFor();
  expect(await page.getByRole('tab').count()).toBeGreaterThan(2);
});

test('whoever else logs in after a login has run out sees nothing of what lay open', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'AddressList');
  await page.getByText('文三路478号华星时代广场12层').waitFor();
  await endLogin(page);
  await typeLogin(page, 'xuan');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', {name: '分类'}).waitFor();
  expect(await page.getByText('文三路478号华星时代广场12层').count()).toBe(0);
});

test('a late refusal to a guest opens no second login above the registration', async () => {
  const page = await start();
  await openPage(page, 'Login');
  await press(page, '快速注册');
  await endLogin(page);
  await press(page, '返回');
  await page.getByRole('heading', {name: /你好/}).waitFor();
});

test('a guest who leaves the login of a channel mall is asked to log in', async () => {
  const page = await open({...ENTERED, SHOP_AND_SITE: {id: 91, shopId: 91, shopType: 3}});
  await press(page, '跳过');
  await openPage(page, 'Login');
  await press(page, '首页');
  await page.getByText('请登录后查看').waitFor();
  await press(page, '登录');
  await page.getByRole('heading', {name: /你好/}).waitFor();
});

test('two quick taps send one login; a locked account is told', async () => {
  const page = await start();
  await openPage(page, 'Login');
  await typeLogin(page, '13800138003');
  gateway.answer('POST', LOGIN, {delay: 300});
  await page.getByRole('button', {name: '登录', exact: true}).dblclick();
  await page.getByText(/账号已被锁定/).waitFor();
  expect(gateway.sent(LOGIN)).toHaveLength(1);
});

test('a user of two roles picks one; after the logout the phone keeps the mall alone', async () => {
  const page = await start();
  await openPage(page, 'Login');
  await typeLogin(page, '13800138001');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', {name: '供应商'}).click();
  await press(page, '确定');
  await page.getByRole('tab', {name: '分类'}).waitFor();
  expect(gateway.sent('/member/mobile/login/role/switch')[0].given).toEqual({roleId: 3212, shopType: 1});

  await openPage(page, 'AccountSettings');
  await press(page, '退出登录');
  await page.getByPlaceholder('请输入用户名/手机号').waitFor();
  const kept = await page.evaluate(() => Object.keys(window.localStorage));
  expect(kept.filter(key => ['TOKEN', 'USER_INFO'].includes(key))).toEqual([]);
  expect(kept).toContain('SHOP_AND_SITE');
});

test('a list that a guest has opened is asked for again in the role that he picks', async () => {
  const page = await start();
  await openPage(page, 'Collection');
  await typeLogin(page, '13800138001');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', {name: '供应商'}).click();
  const asked = page.waitForRequest(/getCommodityCollectList/);
  await press(page, '确定');
  await asked;
});

test('a password forgotten in the middle of a form is replaced by way of the phone, and leads back to the form', async () => {
  const page = await start();
  await openPage(page, 'InvitationCode');
  await page.getByPlaceholder('请输入密码').fill('A-7788');
  await endLogin(page);
  await page.getByPlaceholder('请输入用户名/手机号').fill('13800138001');
  await press(page, '忘记密码');
  await press(page, '手机号找回');
  await page.getByRole('heading', {name: '手机号找回'}).waitFor();
  await page.getByPlaceholder('请输入手机号').last().fill('13800138001');
  await press(page, '下一步');
  await page.getByRole('heading', {name: '输入收到的验证码'}).waitFor();
  await page.keyboard.type('00000');
  await press(page, '下一步');
  await page.getByText('请输入验证码').last().waitFor();
  await page.getByRole('textbox').last().fill(codes(gateway).get('13800138001')!);
  await page.keyboard.press('Enter');

  const [first, second] = ['请输入密码', '请再次输入密码'].map(name => page.getByPlaceholder(name).last());
  await page.getByRole('heading', {name: '输入新密码'}).waitFor();
  await first.fill('newword2026');
  await second.fill('newword2027');
  await press(page, '确定');
  await page.getByText('两次密码输入不一致').waitFor();
  await second.fill('newword2026');
  await press(page, '确定');
  await page.getByText('密码修改成功').waitFor();
  // Hidden on every step but the last, which carries no country.
  const sent = (path: string) => gateway.sent(`/member/mobile/register/${path}`)[0].given;
  expect(sent('psw/phone/check').phone).not.toBe('13800138001');
  expect(sent('reset/sms')).toEqual({
    phone: '13800138001',
    smsCode: expect.stringMatching(/^\d{6}$/),
    password: expect.not.stringContaining('newword'),
  });

  await page.getByRole('heading', {name: /你好/}).waitFor();
  expect(await page.getByPlaceholder('请输入用户名/手机号').inputValue()).toBe('');
  await typeLogin(page, '13800138001', 'newword2026');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', {name: '供应商'}).waitFor();
  await press(page, '确定');
  await page.getByRole('heading', {name: '选中后出现提示'}).waitFor();
  expect(await page.getByPlaceholder('请输入密码').inputValue()).toBe('A-7788');
});

test('a scanned desktop login is confirmed once; a used code is told', async () => {
  const page = await start();
  await openPage(page, 'Login');
  await typeLogin(page, 'linxia');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', {name: '分类'}).waitFor();
  for (const outcome of [page.getByRole('tab', {name: '分类'}), page.getByText('二维码已失效')]) {
    await openPage(page, 'ScanLoginConfirm', {code: 'desktop-0001'});
    await press(page, '确认登录');
    await outcome.waitFor();
  }
});

test.each<[string, (second: Page) => Promise<void>]>([
  [
    'its member takes another role',
    async second => {
      await second.getByRole('radio', {name: '供应商'}).click();
      await press(second, '确定');
    },
  ],
  [
    'another member logs in',
    async second => {
      await openPage(second, 'Login');
      await typeLogin(second, 'linxia');
      await second.keyboard.press('Enter');
    },
  ],
])(
  'a tab starts anew when %s in a second one, and not when its own member logs in there',
  async (_, change) => {
    const page = await start({}, loggedIn(gateway, '13800138001'));
    await openPage(page, 'AddressList');
    await reach(page, 'AddressList');
    const second = await page.context().newPage();
    await second.goto(page.url());
    await openPage(second, 'Login');
    await typeLogin(second, 'zhouyuan');
    await second.keyboard.press('Enter');
    await reach(second, 'Role');
    expect(await page.title()).toBe('AddressList');
    await change(second);
    await page.waitForFunction(() => document.title !== 'AddressList');
  },
);
