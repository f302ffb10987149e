import type {Page} from 'playwright-core';
import {codes} from '../sample-gateway/state/codes';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const CREATE = '/order/mobile/create/buyer';

/** From the purchase list to an order that is to be paid this way. */
async function submitOrder(payWay: string): Promise<Page> {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: '海岚 双层防烫电热水壶 1.7升'}).click();
  await page.getByText('￥180.60').waitFor();
  await page.getByRole('button', {name: /^结算/}).click();
  await page.getByText('未选择').last().click();
  await page.getByRole('radio', {name: payWay}).click();
  await page.getByRole('button', {name: '确定'}).click();
  await page.getByRole('button', {name: '提交订单'}).click();
  return page;
}

test('a wrong pay password is told, the right one pays, and one purchase stays one order', async () => {
  const page = await submitOrder('余额支付');
  await page.getByText('￥8,650.50').waitFor();
  for (const [password, outcome] of [
    ['000000', '支付密码错误，还可以输入4次'],
    ['135790', '支付成功'],
  ]) {
    await page.getByRole('button', {name: '确认支付'}).click();
    await page.getByLabel('请输入支付密码').fill(password);
    await page.getByText(outcome).waitFor();
  }
  expect(gateway.sent(CREATE)).toHaveLength(1);
});

test('a transfer with its voucher is submitted, and not called paid', async () => {
  const page = await submitOrder('线下转账');
  await page.getByText('宁波海岚电器有限公司').waitFor();
  await page.getByRole('button', {name: '提交审核'}).click();
  await page.getByText('请上传转账凭证').waitFor();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('点击上传').click();
  await page.getByText('相册').click();
  await (await chooser).setFiles('assets/images/icon.png');
  await page.getByRole('button', {name: '删除'}).waitFor();
  await page.getByRole('button', {name: '提交审核'}).click();
  await page.getByText('订单已提交成功').waitFor();
  expect(await page.getByText('支付成功').count()).toBe(0);
});

test('the code from the text message pays', async () => {
  const page = await submitOrder('银联支付');
  const input = page.getByLabel('请输入验证码');
  await input.waitFor();
  await input.fill(codes(gateway).get('13800138000')!);
  await page.getByText('支付成功').waitFor();
});

test('a cancelled payment leads to the order, and from there not back to checkout', async () => {
  const page = await submitOrder('微信');
  await page.getByRole('button', {name: '取消支付'}).click();
  await reach(page, 'MycommodityDetails');
  expect(gateway.sent(CREATE)).toHaveLength(1);
  await page.goBack();
  await reach(page, 'Purchase');
});
