import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

type Stores = {userStore: {setUserInfo(user: unknown): void}; confirmOrderStore: {addressInfo: unknown}};
type Console = {app: {stores: Stores}};

/** How late an answer comes, and the time until whatever it does has been done. */
const DELAY = 1500;
const PATIENCE = 2000;
/** Until a press has led where it leads. */
const MOMENT = 300;
const LATE = {delay: DELAY, times: 1};

const KETTLE = '海岚 双层防烫电热水壶 1.7升';
const CREATE = '/order/mobile/create/buyer';
const PAY = '/order/mobile/create/buyer/pay';
const ADDRESSES = '/logistics/mobile/receiverAddress/list/default';
const CANCEL = '/order/mobile/buyer/cancel';
const BANK = '/settle/accounts/mobile/corporate/account/update';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
const shows = (page: Page, text: string) => page.getByText(text).filter({visible: true}).count();

/** Whatever covers the arrow gets the tap, as it does under a finger. */
const byArrow = (page: Page) => page.getByLabel('返回').filter({visible: true}).last().click({force: true});
const byBrowser = (page: Page) => page.evaluate(() => history.back());

async function startAsMember() {
  return start({}, loggedIn(gateway));
}

/** From the purchase list to an order that is to be paid from the balance, and is on its way. */
async function submitOrder(page: Page) {
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: KETTLE}).click();
  await button(page, /^结算/).click();
  await page.getByText('未选择').last().click();
  await page.getByRole('radio', {name: '余额支付'}).click();
  await button(page, '确定').click();
  gateway.answer('POST', CREATE, LATE);
  await button(page, '提交订单').click();
}

describe.each([
  ['the arrow of the header', byArrow],
  ['the browser', byBrowser],
])('back by %s', (_, goBack) => {
  test.each([
    ['found', {}],
    ['without an answer', {silence: 'cut'}],
  ] as const)('leaves a look-up behind: %s, it does and says nothing', async (_, outcome) => {
    const page = await startAsMember();
    await openPage(page, 'JoinCode', {siteInfo: {shopId: 91, shopName: '渠道商城', shopType: 3}});
    await page.getByPlaceholder('输入邀请码').fill('HD2026');
    gateway.answer('GET', '/template/mobile/memberChannelMobile/findByInviteCode', {...LATE, ...outcome});
    await button(page, '我要加盟').click();
    await goBack(page);
    await reach(page, 'Home');
    await page.waitForTimeout(PATIENCE);
    expect(await page.title()).toBe('Home');
    expect(await shows(page, '网络超时')).toBe(0);
    expect(await page.evaluate(() => JSON.parse(localStorage.SHOP_AND_SITE).shopId)).toBe(88);
  });

  test('hears that a bank account has been kept', async () => {
    const page = await startAsMember();
    await openPage(page, 'AccountBindBlamk', {
      _name: '林夏',
      _bankAccount: '6222020200112233',
      _bankDeposit: '杭州分行',
    });
    gateway.answer('POST', BANK, LATE);
    await button(page, '确定').click();
    await goBack(page);
    await reach(page, 'Home');
    await page.getByText('操作成功').waitFor();
  });

  test('waits while an order is created, and while it is paid', async () => {
    const page = await startAsMember();
    await submitOrder(page);
    await goBack(page);
    await page.waitForTimeout(MOMENT);
    expect(await page.title()).toBe('ConfirmOrder');
    await reach(page, 'PayOrder');
    await button(page, '确认支付').click();
    gateway.answer('POST', PAY, LATE);
    await page.getByLabel('请输入支付密码').fill('135790');
    await goBack(page);
    await page.waitForTimeout(MOMENT);
    expect(await page.title()).toBe('PayOrder');
    await reach(page, 'SubmitSuccess');
    expect([CREATE, PAY].map(path => gateway.sent(path).length)).toEqual([1, 1]);
  });
});

test('another mall is not entered above the page that the buyer has gone on to', async () => {
  const page = await startAsMember();
  gateway.answer('GET', '/template/shop/details', LATE);
  await page.getByText('工业品商城').click();
  await openPage(page, 'Purchase');
  await reach(page, 'Purchase');
  await page.waitForTimeout(PATIENCE);
  expect(await page.title()).toBe('Purchase');
  expect(await page.evaluate(() => JSON.parse(localStorage.SHOP_AND_SITE).shopId)).toBe(88);
});

test('beneath a page that has opened above, an order waits for the buyer with its payment', async () => {
  const page = await startAsMember();
  await submitOrder(page);
  await openPage(page, 'Information');
  await page.getByText('操作成功').waitFor();
  await reach(page, 'Information');
  await page.waitForTimeout(MOMENT);
  expect(await page.title()).toBe('Information');
  await byBrowser(page);
  await reach(page, 'PayOrder');
});

test('whoever closes the panel of goods while they are checked buys nothing', async () => {
  const page = await startAsMember();
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await button(page, '立即购买').click();
  gateway.answer('POST', '/marketing/mobile/activity/goods/check/quantity', LATE);
  await button(page, '确认').click();
  await byBrowser(page);
  await page.waitForTimeout(PATIENCE);
  expect(await page.title()).toBe('StocksSourcingDetail');
});

test('a panel that sends stays until the answer is there: one order is cancelled, and no other seems so', async () => {
  const page = await startAsMember();
  await openPage(page, 'MycommodityList', {Index: 4});
  await page.getByText('￥997.50').waitFor();
  await button(page, '取消订单').click();
  gateway.answer('POST', CANCEL, LATE);
  await button(page, '确定取消').click();
  await byBrowser(page);
  await page.getByLabel('关闭').last().click({force: true});
  expect(await shows(page, '确定取消')).toBe(1);
  await button(page, '确定取消').waitFor({state: 'detached'});
  expect(await page.title()).toBe('MycommodityList');
});

test('the address of the last member does not stand in the order of the next', async () => {
  const page = await startAsMember();
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: KETTLE}).click();
  gateway.answer('GET', ADDRESSES, LATE);
  const question = page.waitForRequest(request => request.url().includes(ADDRESSES));
  await button(page, /^结算/).click();
  await question;
  const {USER_INFO: next} = loggedIn(gateway, members[2].phone);
  await page.evaluate(user => (window as unknown as Console).app.stores.userStore.setUserInfo(user), next);
  await page.waitForTimeout(PATIENCE);
  const address = () => (window as unknown as Console).app.stores.confirmOrderStore.addressInfo;
  expect(await page.evaluate(address)).toBeNull();
});
