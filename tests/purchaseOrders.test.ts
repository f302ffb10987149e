import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'}).last();

test('goods that have come are received, and their order can be filed', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitComfirmCollectOrder');
  await button(page, '确认收货').click();
  await button(page, '发货信息').waitFor();
  await button(page, '确认收货').click();
  await page.getByText('是否确认收货?').waitFor();
  await button(page, '确认收货').click();
  await reach(page, 'WaitComfirmCollectOrder');
  await page.getByRole('link', {name: '洗地机'}).waitFor({state: 'detached'});
  await openPage(page, 'WaitArchiveOrder');
  await page.getByRole('link', {name: '洗地机'}).waitFor();
});

test('an order is changed with its payments; a refusal leaves all that was entered', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitAddedOrder');
  await page.getByRole('button', {name: '修改', exact: true}).nth(1).click();
  const summary = page.getByRole('textbox', {name: '订单摘要'});
  await summary.fill('四楼会议室椅子');
  await button(page, '增加').click();
  await button(page, /^支付信息/).click();
  await page.getByText('52059', {exact: true}).waitFor();
  await button(page, /^支付方式/).click();
  await page.getByRole('radio', {name: '授信支付'}).click();
  await button(page, '确定').click();
  await button(page, '提交').click();
  await reach(page, 'GeneratedOrderEdit');

  const path = '/order/mobile/procurement/order/update';
  gateway.answer('POST', path, {code: 1001, message: '系统繁忙', times: 1});
  await button(page, '提交').click();
  await page.getByText('系统繁忙').waitFor();
  expect(await summary.inputValue()).toBe('四楼会议室椅子');
  await button(page, '提交').click();
  await reach(page, 'WaitAddedOrder');
  await page.getByText('￥52059.00').waitFor();
  expect(gateway.sent(path)[1].given).toMatchObject({
    orderThe: '四楼会议室椅子',
    orderProductRequests: [{purchaseCount: 201}],
    paymentInformationResponses: [{payRatio: 100, payPrice: 52059, payWay: 3, channel: 6}],
  });
});

test('an order is made of an accepted quotation, once it says when and where to', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'QuoteInquireAuditDetail', {id: 7201});
  await button(page, '生成订单').click();
  await button(page, '提交').click();
  await page.getByText('请选择交付地址').waitFor();
  await button(page, /^交付地址/).click();
  await button(page, /^陈工/).click();
  await button(page, '提交').click();
  await page.getByText('请选择交付日期').waitFor();
  await button(page, /^其他要求/).click();
  await button(page, '确定').click();
  await button(page, '提交').click();
  await page.getByText('提交生产订单成功').waitFor();
  const sent = gateway.sent('/order/mobile/procurement/order/add/reinsurance/policy');
  expect(sent.map(({given}) => given)).toMatchObject([{quotationNo: 'BJ7201', fullAddressId: 6503}]);
  await openPage(page, 'WaitAddedOrder');
  await page.getByRole('link', {name: /全自动研磨一体咖啡机/}).waitFor();
});
