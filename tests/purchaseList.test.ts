import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const KETTLE = '海岚 双层防烫电热水壶 1.7升';

test('goods are ticked, counted and priced on the way to checkout', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: KETTLE}).click();
  await page.getByText('预估到手价：¥90.30').waitFor();
  await page.getByText('￥180.60').waitFor();
  await page.getByRole('button', {name: '增加'}).first().click();
  await page.getByText('￥270.90').waitFor();
  expect(gateway.sent('/search/mobile/shop/purchase/saveOrUpdatePurchase').at(-1)?.given).toEqual({
    id: 6001,
    count: 3,
  });

  // The press that leaves the field is the one that counts.
  await page.getByRole('textbox', {name: '数量'}).first().fill('4');
  await page.getByRole('button', {name: '结算(3)'}).click();
  await page.getByRole('heading', {name: '进货单'}).waitFor({state: 'hidden'});
  await page.getByText('X4').waitFor();
  expect(gateway.sent('/order/mobile/create/check').at(-1)?.given).toMatchObject({
    vendors: [{vendorMemberId: 4001, products: [{productId: 1001, skuId: 100101}]}],
  });
});

test('who goes to checkout before the prices are there arrives there with the goods that they let him exchange', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Purchase');
  gateway.answer('POST', '/marketing/mobile/activity/goods/price/calculate', {delay: 300, times: 1});
  await page
    .getByRole('checkbox', {name: /重磅纯棉T恤/})
    .first()
    .click();
  await page.getByRole('button', {name: '结算(2)'}).click();
  await reach(page, 'ConfirmOrder');
  await page.getByText('共3件').waitFor();
});

test('a guest’s list is not asked for; it is there when he comes back logged in', async () => {
  const page = await start();
  await openPage(page, 'Purchase');
  await page.getByRole('button', {name: '去登录'}).click();
  await page.getByPlaceholder('请输入用户名/手机号').fill('13800138000');
  await page.getByPlaceholder('请输入密码').fill('velmora123');
  expect(gateway.sent('/search/mobile/shop/purchase/getPurchaseList')).toEqual([]);
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox', {name: KETTLE}).waitFor();
});
