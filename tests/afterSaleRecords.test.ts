import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const CONFIRM = '/as/mobile/returnGoods/confirmRefund';

test('a return is looked up, its delivery seen, and the refund that has arrived is confirmed', async () => {
  const page = await start({}, loggedIn(gateway));
  const press = (name: string) => page.getByRole('button', {name, exact: true}).last().click();
  await openPage(page, 'RefundRecords');
  await page.getByRole('tab', {name: '待确认退款结果'}).click();
  const card = page.getByRole('link', {name: '待确认退款结果'});
  await card.click();
  await press('退货发货明细');
  await page.getByText('已确认回单').first().waitFor();
  await press('返回');
  await reach(page, 'RefundDetails');
  await press('返回');

  await press('确认退款');
  await press('确认退款到账');
  gateway.answer('POST', CONFIRM, {code: 1001, message: '系统繁忙', times: 1});
  for (const outcome of ['系统繁忙', '退款已到账']) {
    await press('退款已到账');
    await press('确认');
    await page.getByText(outcome, {exact: true}).first().waitFor();
  }
  expect(gateway.sent(CONFIRM).map(({given}) => given)).toEqual(
    Array(2).fill({refundId: expect.any(Number), isReceipt: 1}),
  );
  await page.getByRole('button', {name: '退款已到账'}).waitFor({state: 'detached'});
  await press('返回');
  await reach(page, 'RefundConfirmResult');
  await page.getByRole('button', {name: '确认退款到账'}).waitFor({state: 'detached'});
  await press('返回');
  await card.waitFor({state: 'detached'});
});

test('who sends goods back by himself says by whom, also a company that no list has', async () => {
  const page = await start({}, loggedIn(gateway));
  const press = (name: string) => page.getByRole('button', {name, exact: true}).last().click();
  await openPage(page, 'RefundRecords');
  // The newest application goes back by hand.
  await page.getByRole('button', {name: '退货发货', exact: true}).first().click();
  await press('确认退货发货');
  await page.getByText('请选择发货地址').first().waitFor();

  await press('发货地址 请选择');
  await page.getByText('云栖退货组').click();
  await press('物流公司 请选择');
  await press('其他');
  await page.getByRole('textbox', {name: '物流公司名称'}).fill('城东小件快运');
  await page.getByRole('textbox', {name: '发货单号'}).fill('CD2026');
  await press('确认退货发货');
  await press('确认');
  await reach(page, 'RefundRecords');
  expect(gateway.sent('/as/mobile/returnGoods/manualReturnDeliveryGoods')[0].given).toMatchObject({
    logisticsOrderNo: 'CD2026',
    otherLogisticsName: '城东小件快运',
    productList: [{returnCount: 1}],
  });
  expect(gateway.sent('/logistics/mobile/company/add')[0].given).toEqual({name: '城东小件快运'});
  await page.getByRole('button', {name: '确认退货回单'}).first().waitFor();
});

test('a repair that could not be had is there with its goods after one more try', async () => {
  const page = await start({}, loggedIn(gateway));
  const calls = ['getDetailByConsumer', 'pageRepairGoods'].map(name => `/as/mobile/repairGoods/${name}`);
  for (const path of calls) gateway.answer('GET', path, {status: 500, times: 1});
  await openPage(page, 'RepairDetails', {repairId: 7501});
  await page.getByRole('button', {name: '重试'}).click();
  await page.getByText(/^维修数量：\d/).waitFor();
  expect(calls.map(path => gateway.sent(path).length)).toEqual([2, 2]);
});
