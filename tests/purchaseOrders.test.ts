import type {Page} from 'playwright-core';
import {colleague, members} from '../sample-gateway/data/members';
import type {MemberCall} from '../sample-gateway/route';
import {applicationBy, apply, pass} from '../sample-gateway/state/signatures';
import {loggedIn, openPage, reach, setUpApp} from './app';

type Console = {app: {stores: {confirmOrderStore: {invoiceInfo: object | null}}}};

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
  await button(page, /^发票信息/).click();
  await page.getByText('纳税号').first().click();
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
    needTheInvoice: 1,
  });
  // The next checkout has a title of its own.
  const title = await page.evaluate(
    () => (window as unknown as Console).app.stores.confirmOrderStore.invoiceInfo,
  );
  expect(title).toBeNull();
});

test('an order that is paid at once is made one time, even if its payment opens only later; a transfer goes to the account for its fund mode', async () => {
  const page = await start({}, loggedIn(gateway));
  const rule = {code: 1000, message: '', data: {processEnum: 24}};
  gateway.answer('GET', '/order/mobile/trading/rules/by/product/id', rule);
  const refusal = {code: 1001, message: '系统繁忙', times: 1};
  gateway.answer('GET', '/order/mobile/order/pay/details', refusal);
  gateway.answer('GET', '/pay/mobile/consumer/credit/getCredit', {data: () => ({isUsable: false})});
  await openPage(page, 'GeneratedOrder', {id: 7201});
  await button(page, /^交付地址/).click();
  await button(page, /^陈工/).click();
  await button(page, '提交').click();
  await page.getByText('系统繁忙').waitFor();
  await button(page, '支付订单').click();
  await page.getByText('3193', {exact: true}).waitFor();
  await page.getByText('授信账号被冻结').waitFor();
  expect(gateway.sent('/order/mobile/procurement/order/add')).toHaveLength(1);

  await page.getByRole('radio', {name: /线下支付/}).click();
  const busy = {code: 1001, message: '支付方式查询失败', times: 1};
  gateway.answer('GET', '/order/mobile/buyer/validate/pay/type', busy);
  await button(page, '确认支付').click();
  await page.getByText('支付方式查询失败').waitFor();
  await button(page, '确认支付').click();
  await page.getByText('收款户名').waitFor();
  const [payee] = gateway.sent('/settle/accounts/common/corporate/account/detail');
  expect(payee.given).toMatchObject({type: '1'});
});

test('an order whose answer was lost is not made a second time unasked', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'GeneratedOrder', {id: 7201});
  await button(page, /^交付地址/).click();
  await button(page, /^陈工/).click();
  const path = '/order/mobile/procurement/order/add/reinsurance/policy';
  gateway.answer('POST', path, {body: '<html>', times: 1});
  await button(page, '提交').click();
  await page.getByText('网络错误').waitFor();
  await button(page, '提交').click();
  await button(page, '查看订单').click();
  await page
    .getByRole('link', {name: /全自动研磨一体咖啡机/})
    .first()
    .waitFor();
  expect(gateway.sent(path)).toHaveLength(1);
});

/** Without a certification he can't sign contracts. */
function certifyBuyer() {
  const buyer = {world: gateway.world, member: members[0]} as MemberCall;
  pass(applicationBy(apply(buyer).signatureAuthLogId, buyer), 1);
}

test('a contract is signed once, though its confirmation is refused and the buyer goes back', async () => {
  certifyBuyer();
  const page = await start({}, loggedIn(gateway));
  const confirmation = '/order/mobile/electronic/contracts/affirm';
  await openPage(page, 'WaitConfirmElectronicContracts');
  await button(page, '确认电子合同').click();
  await page.getByRole('switch').click();
  gateway.answer('POST', confirmation, {code: 1001, message: '系统繁忙', times: 1});
  await button(page, '签署电子合同').click();
  await button(page, '确认签署').click();
  await page.getByText('系统繁忙').waitFor();
  await page.goBack();

  gateway.answer('POST', confirmation, {delay: 1000, times: 1});
  await button(page, '签署电子合同').click();
  await button(page, '确认签署').click();
  // The way back waits for the answer.
  await page.goBack();
  await reach(page, 'WaitConfirmElectronicContracts');
  expect(gateway.sent('/order/mobile/contract/sign/procurement/sign')).toHaveLength(1);
});

test('an accepted quotation becomes an order, which a colleague audits, and which is signed, paid, taken in, received and filed', async () => {
  certifyBuyer();
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'QuoteInquireAuditDetail', {id: 7201});
  await button(page, '生成订单').click();
  const creation = '/order/mobile/procurement/order/add/reinsurance/policy';
  gateway.answer('POST', creation, {delay: 1000, times: 1});
  await button(page, '提交').click();
  // The way back waits for the answer.
  await page.goBack();
  // There it waits for the buyer to hand it in.
  await reach(page, 'WaitAddedOrder');
  const sent = gateway.sent(creation);
  // The goods go where the request wanted them.
  expect(sent.map(({given}) => given)).toMatchObject([{quotationNo: 'BJ7201', fullAddressId: 6501}]);

  const cardOn = (phone: Page) => phone.getByRole('link', {name: /全自动研磨一体咖啡机/});
  const card = cardOn(page);
  /** The order is the newest in each list. */
  const begin = (step: string, phone = page) =>
    phone.getByRole('button', {name: step, exact: true}).first().click();
  const finish = async (step: string, list: string, phone = page) => {
    await button(phone, step).click();
    await reach(phone, list);
  };
  /** From its title a list leads to all others. */
  const goOn = async (from: string, to: string, phone = page) => {
    await button(phone, from).click();
    await phone.getByRole('radio', {name: to, exact: true}).click();
    await cardOn(phone).waitFor();
  };

  await card.waitFor();
  await begin('提交审核');
  await finish('提交审核', 'WaitAddedOrder');

  const auditor = await start({}, loggedIn(gateway, colleague.phone));
  await openPage(auditor, 'WaitAuditOrderOne');
  await cardOn(auditor).waitFor();
  await begin('审核', auditor);
  await finish('审核通过', 'WaitAuditOrderOne', auditor);
  await goOn('待审核订单一级', '待审核订单(二级)', auditor);
  await begin('审核', auditor);
  await finish('审核通过', 'WaitAuditOrderTwo', auditor);

  await goOn('待新增订单', '待提交订单');
  await begin('审核');
  await finish('提交订单', 'WaitFiledOrder');

  await goOn('待提交订单', '待确认电子合同');
  await begin('确认电子合同');
  await page.getByRole('switch').click();
  await button(page, '签署电子合同').click();
  await finish('确认签署', 'WaitConfirmElectronicContracts');

  await goOn('待确认电子合同', '待支付订单');
  for (const [rest, way] of [
    ['10646.24', /余额支付/],
    ['7452.37', /授信支付/],
  ] as const) {
    await begin('支付订单');
    await page.getByText(rest, {exact: true}).last().waitFor();
    await button(page, '支付订单').click();
    await page.getByRole('radio', {name: way}).click();
    await button(page, '确认支付').click();
    await page.getByLabel('请输入支付密码').fill('135790');
    await reach(page, 'WaitPayOrder');
  }

  await goOn('待支付订单', '待新增采购入库单');
  await begin('新增采购入库单');
  await button(page, /^对应仓库/).click();
  await page.getByRole('radio', {name: /上海嘉定分仓/}).click();
  await button(page, '确定').click();
  await button(page, /^单据时间/).click();
  await button(page, '确定').click();
  await page.getByLabel('单据摘要', {exact: true}).last().fill('咖啡机入库');
  await button(page, /^新增单据明细/).click();
  await page.getByPlaceholder('货品名称/货号/品牌名称').fill('研磨');
  await page.keyboard.press('Enter');
  await button(page, /全自动研磨/).click();
  await button(page, '填写入库信息').click();
  await button(page, /^订单商品/).click();
  await page.getByRole('radio', {name: /全自动研磨/}).click();
  await button(page, '确定').click();
  await finish('确定', 'AddedPurchaseOrder');
  await finish('提交', 'WaitAddedPurchaseOrder');
  // Besides the one that waits from the start.
  await page.getByText('订单入库待审核').nth(1).waitFor();
  await begin('审核采购入库单');
  await button(page, '审核').click();
  await card.waitFor({state: 'detached'});

  await goOn('待新增采购入库单', '待确认收货订单');
  await begin('确认收货');
  await button(page, '确认全部收货').click();
  await page.getByText('是否确认收货?').waitFor();
  await finish('确认收货', 'WaitComfirmCollectOrder');
  await goOn('待确认收货订单', '待归档订单');
  await begin('归档');
  await finish('订单归档', 'WaitArchiveOrder');
  await openPage(page, 'PurchaseOrderInquire');
  await page.getByRole('link', {name: /全自动研磨一体咖啡机.*完成订单/s}).waitFor();
});
