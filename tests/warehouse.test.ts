import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import type {MemberCall} from '../sample-gateway/route';
import {applicationOf} from '../sample-gateway/state/afterSale';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'}).last();
const field = (page: Page, name: string) => page.getByLabel(name, {exact: true}).last();

test('the goods of a purchase order come into the warehouse, no more of them than were bought, though the form is left on the way', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitAddedPurchaseOrder');
  await button(page, '新增采购入库单').click();
  await button(page, /^对应仓库/).click();
  await page.getByRole('radio', {name: /上海嘉定分仓/}).click();
  await button(page, '确定').click();
  await button(page, /^单据时间/).click();
  await button(page, '确定').click();
  await field(page, '单据摘要').fill('蓝牙音箱入库');

  await button(page, /^新增单据明细/).click();
  await page.getByPlaceholder('货品名称/货号/品牌名称').fill('蓝牙音箱');
  await page.keyboard.press('Enter');
  await button(page, /木纹款/).click();
  await button(page, '填写入库信息').click();
  await button(page, /^订单商品/).click();
  await page.getByRole('radio', {name: /木纹款/}).click();
  await button(page, '确定').click();
  await button(page, '返回').click();
  await reach(page, 'AddedPurchaseOrder');
  await button(page, /^新增单据明细/).click();
  await button(page, '确定').click();
  await reach(page, 'AddedPurchaseOrder');
  await button(page, '返回').click();
  await reach(page, 'WaitAddedPurchaseOrder');
  await button(page, '新增采购入库单').click();

  await field(page, '数量').fill('999');
  await button(page, '提交').click();
  await reach(page, 'WaitAddedPurchaseOrder');
  await page.getByText('订单入库待审核').or(button(page, /审核/)).first().waitFor();
  expect(gateway.sent('/order/mobile/purchase/receipt/add').at(-1)?.given).toMatchObject({
    relevanceInvoicesId: 7034,
    inventoryName: '上海嘉定分仓',
    inventoryRole: '徐曼',
    invoicesDetailsRequests: [{storageCount: 60, productCount: 60, relationInvoicesId: 703401}],
  });
  await openPage(page, 'AddedPurchaseOrder', {id: 7034});
  expect(await field(page, '单据摘要').inputValue()).toBe('');
});

test('goods of a return get their delivery note, which is reviewed, and a company that carries them', async () => {
  const page = await start({}, loggedIn(gateway));
  const application = () =>
    applicationOf('refund', 7305, {world: gateway.world, member: members[0]} as MemberCall);
  await openPage(page, 'AddReturnInvoice', {returnId: 7305});
  await field(page, '单据摘要').fill('咖啡机退货');
  await field(page, '对应仓库').fill('总仓');
  await button(page, '提交').click();
  await page.getByText('请填写仓库负责人').first().waitFor();
  await field(page, '仓库人员').fill('周衍');
  await button(page, '提交').click();
  await page.getByText('提交成功').waitFor();

  const [{deliveryId}] = application().returns;
  await openPage(page, 'VerifyReturnInvoice', {returnDeliveryId: deliveryId, returnApplyId: 7305});
  await page.getByText('咖啡机退货').waitFor();
  await button(page, '确认退货发货单').click();
  await page.getByText('确认成功').waitFor();

  await openPage(page, 'AddLogisticsBill', {createType: 6, invoicesId: 7305});
  await field(page, '单据摘要').fill('寄回咖啡机');
  await button(page, /^物流服务商/).click();
  await page.getByRole('radio', {name: '顺丰速运'}).click();
  await button(page, '确定').click();
  await field(page, '数量:').fill('1');
  await field(page, '箱数(箱):').fill('1');
  await field(page, '重量(kg):').fill('3.5');
  await button(page, '提交').click();
  await page.getByText('物流单提交成功').waitFor();
  expect(application()).toMatchObject({step: 'send', returns: [{logisticsName: '顺丰速运'}]});
});
