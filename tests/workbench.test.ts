import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import type {MemberCall} from '../sample-gateway/route';
import {takeStep} from '../sample-gateway/state/purchaseOrders';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last();
const card = (page: Page, goods: string) => page.getByRole('link', {name: goods}).last();

/** The newest order that waits for its first audit. */
const PENS = {id: 7054, name: '签字笔'};

async function auditPens() {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitAuditOrderOne');
  await card(page, PENS.name).waitFor();
  await page.getByRole('button', {name: '审核', exact: true}).first().click();
  await button(page, '审核通过').waitFor();
  return page;
}

test('an order goes through both audits, from list to list', async () => {
  const page = await start({}, loggedIn(gateway));
  await page.getByRole('tab', {name: '我的'}).click();
  await button(page, '工作台').click();
  await page.getByRole('tab', {name: /27\s*采购订单/}).click();
  await page.getByText('待审核订单(一级)').click();
  await card(page, PENS.name).waitFor();
  await page.getByRole('button', {name: '审核', exact: true}).first().click();
  await button(page, '审核通过').click();
  await page.getByText('订单审核通过').waitFor();
  await card(page, PENS.name).waitFor({state: 'detached'});

  await button(page, '待审核订单一级').click();
  await page.getByRole('radio', {name: '待审核订单(二级)'}).click();
  await card(page, PENS.name).waitFor();
  await page.getByRole('button', {name: '审核', exact: true}).last().click();
  await button(page, '审核通过').click();
  await reach(page, 'WaitAuditOrderTwo');
  const sent = gateway.sent('/order/mobile/procurement/order/reviewed/two');
  expect(sent.map(({given}) => given)).toEqual([{id: expect.any(Number), state: 1}]);
});

test('an order is turned down with a reason, which a refusal leaves as typed', async () => {
  const page = await auditPens();
  await button(page, '审核不通过').click();
  await button(page, '确认').click();
  await page.getByText('请输入理由').waitFor();
  const reason = page.getByPlaceholder('审核不通过理由');
  await reason.fill('单价高于上季度');
  const path = '/order/mobile/procurement/order/reviewed';
  gateway.answer('POST', path, {code: 1001, message: '系统繁忙', times: 1});
  await button(page, '确认').click();
  await page.getByText('系统繁忙').waitFor();
  expect(await reason.inputValue()).toBe('单价高于上季度');
  await button(page, '确认').click();
  await reach(page, 'WaitAuditOrderOne');
  await card(page, PENS.name).waitFor({state: 'detached'});
  await openPage(page, 'WaitAddedOrder');
  await card(page, PENS.name).click();
  await page.getByRole('tab', {name: '审核状态'}).click();
  await page.getByText('单价高于上季度').last().waitFor();
});

test('who decides on what a colleague has just decided is told, and finds the list up to date', async () => {
  const page = await auditPens();
  const colleague = {world: gateway.world, member: members[0]} as MemberCall;
  takeStep(PENS.id, {from: ['auditOne'], to: 'auditTwo', operation: '一级审核通过'}, colleague);
  await button(page, '审核通过').click();
  await page.getByText('该订单已被同事处理').waitFor();
  await button(page, '审核通过').waitFor({state: 'detached'});
  await button(page, '返回').click();
  await card(page, PENS.name).waitFor({state: 'detached'});
});

test('the rest of an order is paid once, though the answer is lost, and its goods can be taken in', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitPayOrder');
  await button(page, '支付订单').click();
  await page.getByText('已支付金额：￥549.60').waitFor();
  await button(page, '支付订单').click();
  await page.getByRole('radio', {name: /余额支付/}).click();
  await button(page, '确认支付').click();
  await page.getByText('￥ 1282.40').waitFor();
  await page.getByLabel('请输入支付密码').fill('000000');
  await page.getByText('还可以输入4次').waitFor();
  gateway.answer('POST', '/order/mobile/pending/order/pay', {body: '<html>', times: 1});
  await page.getByLabel('请输入支付密码').fill('135790');
  await reach(page, 'WaitPayOrder');
  await card(page, '机械键盘').waitFor({state: 'detached'});
  await openPage(page, 'WaitAddedPurchaseOrder');
  await card(page, '机械键盘').waitFor();
});
