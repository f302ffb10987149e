import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {codes} from '../sample-gateway/state/codes';
import {findByPhone} from '../sample-gateway/state/members';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const CREATE = '/order/mobile/create/buyer';

const KETTLE = '海岚 双层防烫电热水壶 1.7升';
/** Their vendor takes every way of payment. */
const WRENCHES = '固岩 棘轮快速扳手 12件套';

/** From the purchase list to an order that is to be paid this way. */
async function submitOrder(payWay: string, goods = KETTLE, first = async (_: Page) => {}): Promise<Page> {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: goods}).click();
  await page.getByRole('button', {name: /^结算/}).click();
  await first(page);
  await page.getByText('未选择').last().click();
  await page.getByRole('radio', {name: payWay, exact: true}).click();
  await page.getByRole('button', {name: '确定'}).click();
  await page.getByRole('button', {name: '提交订单'}).click();
  return page;
}

test('a pay password is set on the way, a wrong one is told, the right one pays, and one purchase stays one order', async () => {
  const page = await submitOrder('余额支付');
  await page.getByText('￥8,650.50').waitFor();
  findByPhone(members[0].phone, gateway).hasPayPassword = false;
  await page.getByRole('button', {name: '确认支付'}).click();
  await page.getByText('未设置支付密码').waitFor();
  await press(page, '确认');
  await reach(page, 'Paycode');
  for (const field of ['输入新的支付密码', '请再次输入新的支付密码'])
    await page.getByPlaceholder(field, {exact: true}).fill('135790');
  await press(page, '确定');
  await reach(page, 'PayOrder');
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
  await page.getByRole('button', {name: '查看大图'}).waitFor();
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

const press = (page: Page, name: string) => page.getByRole('button', {name}).last().click();

async function typePassword(page: Page) {
  await press(page, '确认支付');
  await page.getByLabel('请输入支付密码').fill('135790');
}

async function typeCode(page: Page) {
  const input = page.getByLabel('请输入验证码');
  await input.waitFor();
  await input.fill(codes(gateway).get('13800138000')!);
}

/** The service's own page tells the app nothing. Who leaves it finds his order. */
async function payOnWebPage(page: Page) {
  const service = page.frameLocator('iframe');
  await service.getByRole('button', {name: '确认支付'}).dispatchEvent('click');
  await service.getByText('支付成功').waitFor();
  await press(page, '返回');
}

test.each<[string, (page: Page) => Promise<unknown>, string | undefined, string]>([
  ['微信', page => press(page, '支付成功'), '支付成功', '待发货'],
  ['支付宝', page => press(page, '支付成功'), '支付成功', '待发货'],
  ['授信支付', typePassword, '支付成功', '待发货'],
  ['通联快捷支付', typeCode, '支付成功', '待发货'],
  ['月结支付', async () => {}, '支付成功', '待发货'],
  // Accepted, but the gateway has no money yet.
  ['货到付款', page => page.waitForResponse(/pay\/result/), '提交成功', '待发货'],
  ['微信小程序', page => press(page, '返回应用'), '提交成功', '待支付'],
  ['支付宝网页', payOnWebPage, undefined, '待发货'],
])('an order by %s says what has come of it', async (payWay, pay, result, state) => {
  const page = await submitOrder(payWay, WRENCHES);
  await pay(page);
  if (result) {
    await reach(page, 'SubmitSuccess');
    // A toast may say the same for a moment.
    await page.locator('[aria-live]:not([role=alert])', {hasText: result}).waitFor();
    await press(page, '查看详情');
  }
  await reach(page, 'MycommodityDetails');
  await page.getByRole('heading', {name: state}).waitFor();
});

test('a cancelled payment leads to the order, and from there neither back nor forward to checkout', async () => {
  // The browser keeps the way to the addresses, which lie above the checkout.
  const page = await submitOrder('微信', KETTLE, async checkout => {
    await checkout.getByText('林夏').click();
    await reach(checkout, 'AddressList');
    await checkout.goBack();
    await reach(checkout, 'ConfirmOrder');
  });
  await page.getByRole('button', {name: '取消支付'}).click();
  await reach(page, 'MycommodityDetails');
  expect(gateway.sent(CREATE)).toHaveLength(1);
  const address = page.url();
  await page.goForward();
  await page.waitForURL(address);
  await page.goBack();
  await reach(page, 'Purchase');
});
