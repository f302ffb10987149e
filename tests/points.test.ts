import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

test('goods for points are found by what they cost, and by category', async () => {
  const page = await start();
  await openPage(page, 'IntegralMall', {hasBack: true});
  await page.getByRole('tab', {name: '101-500积分'}).click();
  await page
    .getByRole('link', {name: /墨与白 按动中性笔/})
    .last()
    .waitFor();
  expect(gateway.sent('/search/mobile/shop/score/getCommodityList').at(-1)?.given).toMatchObject({
    min: 101,
    max: 500,
    priceTypeList: [3],
  });

  await page.getByRole('link', {name: '五金工具'}).click();
  await reach(page, 'IngralCommodityList');
  await page.getByText('所需积分').click();
  await page.getByRole('link', {name: /拓匠 电工工具箱 72件/}).click();
  await reach(page, 'PointsSourcingDetail');
  await page.getByRole('button', {name: '立即兑换'}).waitFor();
});

test('goods are ordered for points and paid with them, after a wrong password too', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'PointsSourcingDetail', {commodityId: 5001});
  await page.getByRole('button', {name: '立即兑换'}).click();
  await page
    .getByRole('button', {name: /^确[定认]$/})
    .last()
    .click();
  await reach(page, 'IntegralOrder');
  const submit = page.getByRole('button', {name: '提交订单'});
  await submit.click();
  await page.getByText('请选择支付方式').waitFor();
  await page.getByRole('radio', {name: /平台通用积分.*36,800/}).click();
  await submit.click();
  for (const [password, outcome] of [
    ['000000', '支付密码错误，还可以输入4次'],
    ['135790', '支付成功'],
  ]) {
    await page.getByLabel('请输入支付密码').fill(password);
    await page.getByText(outcome).waitFor();
  }
  // The phone kept no list of malls: the one for points was found out anew.
  const orders = gateway.sent('/order/mobile/create/points').map(({given}) => given);
  expect(orders).toEqual([expect.objectContaining({shopId: 92, shopType: 2})]);
  await openPage(page, 'MyIntegral');
  await page.getByRole('link', {name: /维洛平台 ?34410/}).click();
  await page.getByText('-2390').waitFor();
});
