import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});

/** The confirmation of an order for one kettle. */
async function order(phone?: string) {
  const page = await start({}, loggedIn(gateway, phone));
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1001});
  await button(page, '立即购买').click();
  await page
    .getByRole('button', {name: /^确[定认]$/})
    .last()
    .click();
  await reach(page, 'ConfirmOrder');
  return page;
}

/** Swipes the last entry, which shows this text, to the left, deletes it and says yes. */
async function removeLast(page: Page, text: string) {
  // The page beneath shows it, too.
  const entry = page.getByText(text, {exact: true}).filter({visible: true}).last();
  await entry.waitFor();
  const box = await entry.boundingBox();
  if (!box) throw new Error(`${text} is not on screen`);
  await page.mouse.move(box.x + 150, box.y);
  await page.mouse.down();
  await page.mouse.move(box.x, box.y, {steps: 8});
  await page.mouse.up();
  await button(page, '删除').click();
  await button(page, '确认').click();
  await page.getByText('删除成功').waitFor();
}

test('an order goes to an address that is added, chosen, corrected and at last deleted', async () => {
  const page = await order();
  await button(page, /^.*林夏 ?13800138000/).click();
  await button(page, /新增收货地址/).click();
  await button(page, '保存').click();
  await page.getByRole('alert').filter({hasText: '请选择收货地区'}).waitFor();
  await field(page, '收货人').fill('苏禾');
  await field(page, '手机号码').fill('13700137000');
  await field(page, '详细地址').fill('外滩中山东一路18号三楼前台');
  await button(page, /^收货地区/).click();
  for (const name of ['上海市', '上海市', '黄浦区', '外滩街道'])
    await page.getByRole('radio', {name}).click();
  await button(page, '保存').click();

  await page.getByText('苏禾').click();
  await reach(page, 'ConfirmOrder');
  await page.getByText('上海市上海市黄浦区外滩中山东一路18号三楼前台外滩街道').click();

  await button(page, '修改').click();
  await field(page, '收货人').fill('苏禾禾');
  await button(page, '保存').click();
  await reach(page, 'AddressList');
  await button(page, '返回').click();
  await reach(page, 'ConfirmOrder');
  await page.getByText('苏禾禾').click();
  await reach(page, 'AddressList');
  await removeLast(page, '苏禾禾');
  await button(page, '返回').click();
  await page.getByText('请选择收货地址').waitFor();
});

test('a form that an order opens leads to the list, where its address is chosen', async () => {
  const page = await order('13800138001');
  await openPage(page, 'AddressAdd', {active: '0', handleSelectAddress: null});
  await field(page, '收货人').fill('周远');
  // As a phone's contacts copy it.
  await field(page, '手机号码').fill('+86 138 0013 8001');
  await field(page, '详细地址').fill('世纪大道100号');
  await button(page, /^收货地区/).click();
  for (const name of ['上海市', '上海市', '浦东新区', '陆家嘴街道'])
    await page.getByRole('radio', {name}).click();
  await button(page, '保存').click();
  await reach(page, 'AddressList');
  await page.getByText('世纪大道100号').click();
  await reach(page, 'ConfirmOrder');
  await page.getByRole('button', {name: /13800138001.*世纪大道100号/}).waitFor();
});

test('an order has the chosen invoice title, until there shall be none', async () => {
  const page = await order();
  await button(page, /^发票/).click();
  await page.getByText('杭州云栖商贸有限公司').click();
  await button(page, /^发票.*云栖商贸/).click();
  await button(page, '本次不开发票').click();
  await button(page, /^发票 ?未选择/).waitFor();
});
