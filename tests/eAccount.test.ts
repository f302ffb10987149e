import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {codes} from '../sample-gateway/state/codes';
import {loggedIn, openPage, reach, restart, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
const field = (page: Page, name: string) => page.getByRole('textbox', {name}).last();

async function openEAccount(page: Page) {
  await openPage(page, 'Mine');
  await button(page, 'e账户').click();
}

async function addPicture(page: Page, caption: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, caption).click();
  await page.getByText('相册').last().click();
  await (await chooser).setFiles('assets/images/icon.png');
}

test('an enterprise opens its e-account step by step; closed on the way, the app goes on where it was', async () => {
  const page = await start({}, loggedIn(gateway));
  await openEAccount(page);
  await reach(page, 'EnterpriseAuth');
  for (const [name, text] of [
    ['企业名称', '杭州云栖商贸有限公司'],
    ['统一社会信用代码', '91330100MA27XXXX01'],
    ['法人姓名', '林夏'],
    ['法人证件号', '330102199003070011'],
    ['企业对公账户', '6222021001183003'],
    ['开户行支行名称', '杭州分行营业部'],
    ['支行行号', '102305000012'],
  ]) {
    await field(page, name).fill(text);
  }
  await page.getByText('请选择开户银行名称').click();
  await page.getByRole('radio', {name: '招商银行'}).click();
  await button(page, '提交').click();

  await reach(page, 'ImageAcquisition');
  await restart(page);
  await openEAccount(page);
  await reach(page, 'ImageAcquisition');
  await addPicture(page, '上传身份证人像面');
  await addPicture(page, '上传身份证国徽面');
  await button(page, '提交').click();
  await addPicture(page, '上传营业执照');
  await page.getByRole('button', {name: '查看大图'}).nth(2).waitFor();
  await button(page, '提交').click();

  await reach(page, 'EnterpBindphone');
  const agree = button(page, /电子协议签约/);
  // It comes with the account's own number.
  await agree.waitFor();
  await field(page, '新手机号').fill('13900139000');
  await agree.click();
  const agreement = page.frameLocator('iframe');
  await agreement.getByRole('button', {name: '同意并签约'}).dispatchEvent('click');
  await agreement.getByText('签约成功').waitFor();
  await page.goBack();
  await button(page, '获取验证码').click();
  await page.getByText('59s').waitFor();
  await field(page, '验证码').fill(codes(gateway).get('13900139000')!);
  await button(page, '提交').click();

  await reach(page, 'EnterBindbankCard');
  expect(await field(page, '开户银行名称').inputValue()).toBe('招商银行');
  await button(page, '提交').click();
  await reach(page, 'AccountInfo');
  await page.getByText('13900139000').waitFor();
});

test('a person opens an e-account in one step, then binds a bank card and releases it', async () => {
  const {phone} = members[4];
  const page = await start({}, loggedIn(gateway, phone));
  await openEAccount(page);
  await reach(page, 'UniversalAuthentication');
  await field(page, '姓名').fill('许安');
  await field(page, '证件号').fill('330102199003070022');
  await button(page, '获取验证码').click();
  await page.getByText('59s').waitFor();
  await field(page, '验证码').fill(codes(gateway).get(phone)!);
  await button(page, '提交').click();
  await reach(page, 'AccountDetail');

  await button(page, '账户信息').click();
  await button(page, /银行账号/).click();
  await field(page, '银行卡号').fill('6222021001183004');
  await button(page, '获取验证码').click();
  await page.getByText('59s').last().waitFor();
  await field(page, '验证码').fill(codes(gateway).get(phone)!);
  await button(page, '提交').click();
  await reach(page, 'AccountInfo');
  await button(page, /6222021001183004/).click();
  await button(page, '解绑定银行卡').click();
  await button(page, '确认').click();
  await reach(page, 'AccountInfo');
  await button(page, /银行账号.*未绑定/).waitFor();
});
