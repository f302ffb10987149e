import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last().click();
const SUMMARY = 'App售后退货申请单';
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

test('a return that the vendor turns down goes through with a picture, and the money comes back', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'MycommodityDetails', {orderId: 7012, showAfterSales: true});
  await press(page, '申请售后');
  await page.getByRole('radio', {name: '退货'}).click();
  await page.getByRole('checkbox').click();
  await press(page, '下一步');

  // Two were bought; one goes back.
  await press(page, '减少');
  await press(page, '提交退货单');
  await page.getByText('请输入退货原因').waitFor();
  await page.getByRole('button', {name: '退货原因'}).click();
  await page.getByRole('radio', {name: '商品质量问题'}).click();
  await page.getByRole('button', {name: '退货方式'}).click();
  await page.getByRole('radio', {name: '自行寄回'}).click();
  await page.getByText('云栖退货组').waitFor();
  gateway.answer('POST', SAVE, {code: 1001, message: '系统繁忙', times: 1});
  await press(page, '提交退货单');
  await page.getByText('系统繁忙').waitFor();
  await press(page, '提交退货单');
  await reach(page, 'MycommodityDetails');
  const [, {given}] = gateway.sent(SAVE);
  expect(given.returnGoodsList).toEqual([expect.objectContaining({orderRecordId: 701201, returnCount: 1})]);

  await openPage(page, 'RefundPrSubmit');
  await takeStep(page, 'RefundPrSubmit', '提交');
  await press(page, '提交');
  await reach(page, 'RefundPrSubmit');
  await page.getByRole('button', {name: '提交', exact: true}).nth(1).waitFor({state: 'detached'});

  // The vendor wants to see what is wrong.
  await takeStep(page, 'RefundPrSubmit', '修改');
  await page.getByRole('tab', {name: '审批状态'}).click();
  await page.getByText('请补充能看出问题的照片后重新提交').waitFor();
  await page.getByRole('tab', {name: '退货信息'}).click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, '上传附件');
  await page.getByText('相册').last().click();
  await (await chooser).setFiles('assets/images/icon.png');
  await page.getByText('icon.png').waitFor();
  await press(page, '保存');
  await reach(page, 'RefundPrSubmit');
  await page.getByRole('button', {name: '提交', exact: true}).nth(1).waitFor();
  await takeStep(page, 'RefundPrSubmit', '提交');
  await press(page, '提交');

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
  await page.getByText('已确认退货回单').or(page.getByText('已确认回单')).last().waitFor();

  await openPage(page, 'RefundPrConfirmResult');
  await takeStep(page, 'RefundPrConfirmResult', '确认退款');
  await press(page, '确认退款到账');
  // As much as the form has promised: one of two at 268.
  await page.getByText('268', {exact: true}).last().waitFor();
  await press(page, '退款已到账');
  await press(page, '确认');
  await page.getByRole('button', {name: '退款已到账'}).waitFor({state: 'detached'});

  await openPage(page, 'RefundPrFinished');
  await takeStep(page, 'RefundPrFinished', '确认售后完成');
  await page.getByRole('textbox', {name: '售后评价'}).fill('处理得很快');
  await press(page, '提交评价');
  await reach(page, 'RefundPrFinished');
  await page.getByRole('link', {name: SUMMARY}).waitFor({state: 'detached'});
});
