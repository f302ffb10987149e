import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last().click();
/** What a new application is called. */
const SUMMARY = /^App售后/;
const SAVE = '/as/mobile/returnGoods/saveByConsumer';

/** Takes the newest application on from the list of a step. */
async function takeStep(page: Page, queue: string, name: string) {
  await page.getByRole('link', {name: SUMMARY}).waitFor();
  await page.getByRole('button', {name, exact: true}).first().click();
  await page.waitForFunction(code => document.title !== code, queue);
}

/** The application has left the list; the next step stands behind the list's title. */
async function goOn(page: Page, queue: string, from: string, to: string) {
  await reach(page, queue);
  await page.getByRole('link', {name: SUMMARY}).waitFor({state: 'detached'});
  await press(page, from);
  await page.getByRole('radio', {name: to}).click();
}

/** Goods of an order, and what is to become of them. */
async function apply(page: Page, orderId: number, kind: string) {
  await openPage(page, 'MycommodityDetails', {orderId, showAfterSales: true});
  await press(page, '申请售后');
  await page.getByRole('radio', {name: kind}).click();
  await page.getByRole('checkbox').click();
  await press(page, '下一步');
}

async function choose(page: Page, question: string, answer: string) {
  await press(page, question);
  await page.getByRole('radio', {name: answer}).click();
}

/** The vendor turns the application down until he sees what is wrong. */
async function submitWithPicture(page: Page, kind: 'Refund' | 'Repair', tab: string) {
  const queue = `${kind}PrSubmit`;
  await reach(page, queue);
  await takeStep(page, queue, '提交');
  await press(page, '提交');
  await reach(page, queue);
  await page.getByRole('button', {name: '提交', exact: true}).nth(1).waitFor({state: 'detached'});

  await openPage(page, `${kind}Records`);
  await page.getByRole('button', {name: '修改', exact: true}).first().click();
  await reach(page, queue);
  await takeStep(page, queue, '修改');
  await page.getByRole('tab', {name: '审批状态'}).click();
  await page.getByText('请补充能看出问题的照片后重新提交').waitFor();
  if (kind === 'Refund') {
    // The company's own records name the person.
    await page.getByRole('radio', {name: '内部'}).click();
    await page.getByText('采购员', {exact: true}).first().waitFor();
  }
  await page.getByRole('tab', {name: tab}).click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, '上传附件');
  await page.getByText('相册').last().click();
  await (await chooser).setFiles('assets/images/icon.png');
  await page.getByText('icon.png').waitFor();
  // Whoever leaves without saving finds the picture again.
  await press(page, '返回');
  await reach(page, queue);
  await takeStep(page, queue, '修改');
  await page.getByText('icon.png').waitFor();
  await press(page, '保存');
  await reach(page, queue);
  await page.getByRole('button', {name: '提交', exact: true}).nth(1).waitFor();
  await takeStep(page, queue, '提交');
  await press(page, '提交');
}

/** The last step: the buyer says how it went. */
async function complete(page: Page, queue: string) {
  await openPage(page, queue);
  await takeStep(page, queue, '确认售后完成');
  await page.getByRole('textbox', {name: '售后评价'}).fill('处理得很快');
  await press(page, '提交评价');
  await reach(page, queue);
  await page.getByRole('link', {name: SUMMARY}).waitFor({state: 'detached'});
}

test('a return that the vendor turns down goes through with a picture, and the money comes back', async () => {
  const page = await start({}, loggedIn(gateway));
  await apply(page, 7012, '退货');

  // Two were bought; one goes back.
  await press(page, '减少');
  await press(page, '提交退货单');
  await page.getByText('请输入退货原因').waitFor();
  await choose(page, '退货原因 请选择', '商品质量问题');
  await choose(page, '退货方式 请选择', '自行寄回');
  await page.getByText('云栖退货组').waitFor();
  gateway.answer('POST', SAVE, {code: 1001, message: '系统繁忙', times: 1});
  await press(page, '提交退货单');
  await page.getByText('系统繁忙').waitFor();
  await press(page, '提交退货单');
  await submitWithPicture(page, 'Refund', '退货信息');
  const [, {given}] = gateway.sent(SAVE);
  expect(given.returnGoodsList).toEqual([expect.objectContaining({orderRecordId: 701201, returnCount: 1})]);
  await goOn(page, 'RefundPrSubmit', '待提交退货申请单', '待退货发货');
  await takeStep(page, 'RefundPrSendOut', '退货发货');
  await press(page, '发货地址 请选择');
  await page.getByText('云栖退货组').last().click();
  await press(page, '物流公司 请选择');
  await press(page, '顺丰速运');
  await page.getByRole('textbox', {name: '发货单号'}).fill('SF2026');
  await press(page, '确认退货发货');
  await press(page, '确认');

  await goOn(page, 'RefundPrSendOut', '待退货发货', '待确认退货回单');
  await takeStep(page, 'RefundPrConfirmBack', '确认退货回单');
  await press(page, '确认退货回单');
  await press(page, '确认');
  await reach(page, 'RefundPrConfirmBack');

  await openPage(page, 'RefundPrConfirmResult');
  await takeStep(page, 'RefundPrConfirmResult', '确认退款');
  await press(page, '确认退款到账');
  // As much as the form has promised: one of two at 268.
  await page.getByText('268', {exact: true}).last().waitFor();
  await press(page, '退款已到账');
  await press(page, '确认');
  await page.getByRole('button', {name: '退款已到账'}).waitFor({state: 'detached'});

  await complete(page, 'RefundPrFinished');
});

test('a repair that the vendor turns down goes through with a picture', async () => {
  const page = await start({}, loggedIn(gateway));
  await apply(page, 7012, '维修');
  await choose(page, '维修原因 请选择', '使用中出现故障');
  await press(page, '维修地址 请选择');
  await page.getByText('陈工').click();
  await press(page, '提交维修单');
  await submitWithPicture(page, 'Repair', '维修信息');
  await complete(page, 'RepairPrFinished');
});

test('an exchange goes back when the carrier knows its weight; the goods in its place are received', async () => {
  const page = await start({}, loggedIn(gateway));
  const fill = async (name: string, text: string) => {
    for (const field of await page.getByLabel(name, {exact: true}).all()) await field.fill(text);
  };
  const writeNote = async (summary: string) => {
    await page.getByText('仓库人员', {exact: true}).waitFor();
    await fill('单据摘要', summary);
    await fill('对应仓库', '总仓');
    await fill('仓库人员', '周衍');
    await press(page, '提交');
    await reach(page, 'ExchangeRecords');
  };

  await openPage(page, 'MycommodityDetails', {orderId: 7032});
  await press(page, '确认收货');
  await press(page, '确认');
  await reach(page, 'MycommodityList');
  await apply(page, 7032, '换货');
  await choose(page, '换货原因 请选择', '规格拍错');
  await choose(page, '换货方式 请选择', '自行寄回');
  await press(page, '换货收货地址 请选择');
  await page.getByText('陈工').click();
  await press(page, '提交换货单');
  await reach(page, 'ExchangePrSubmit');
  await page.goBack();
  await reach(page, 'MycommodityDetails');
  await openPage(page, 'ExchangePrSubmit');
  await takeStep(page, 'ExchangePrSubmit', '提交');
  const number = await page.getByText(/^HH\d+$/).innerText();
  await press(page, '提交');
  await reach(page, 'ExchangePrSubmit');

  await openPage(page, 'ExchangeRecords');
  await press(page, '搜索');
  await page.getByPlaceholder(/申请单号/).fill(number);
  await page.keyboard.press('Enter');
  await press(page, '新增退货发货单');
  await writeNote('换货寄回');
  await press(page, '审核退货发货单');
  await press(page, '确认退货发货单');
  await reach(page, 'ExchangeRecords');

  await press(page, '新增物流单');
  await page.getByRole('button', {name: /^物流服务商/}).click();
  await page.getByRole('radio', {name: '顺丰速运'}).click();
  await press(page, '确定');
  await fill('单据摘要', '换货寄回');
  await fill('数量:', '0');
  await fill('箱数(箱):', '4');
  await press(page, '提交');
  await page.getByText('必须大于0').first().waitFor();
  await fill('数量:', '24');
  await press(page, '提交');
  await reach(page, 'ExchangeRecords');
  await press(page, '修改物流单');
  await page.getByText('请填写重量，以便安排车辆').waitFor();
  await fill('重量(kg):', '130');
  await press(page, '提交');
  await reach(page, 'ExchangeRecords');

  for (const [step, confirm] of [
    ['退货发货', '确认退货发货'],
    ['确认退货回单', '确认退货回单'],
  ]) {
    await press(page, step);
    await press(page, confirm);
    await press(page, '确认');
    await reach(page, 'ExchangeRecords');
  }

  await press(page, '新增换货收货单');
  await writeNote('换货入库');
  await press(page, '审核换货收货单');
  await press(page, '确认换货收货单');
  await reach(page, 'ExchangeRecords');
  await press(page, '换货收货');
  await press(page, '确认换货收货');
  await press(page, '确认');
  await reach(page, 'ExchangeRecords');
  await complete(page, 'ExchangePrFinished');
});
