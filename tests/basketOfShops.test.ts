import type {Page} from 'playwright-core';
import {loggedIn, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', {name}).click();

/** Finds goods from the home page and puts them into the purchase list. */
async function addGoods(page: Page, words: string) {
  await page.getByText('搜索商品、品牌或店铺').first().click();
  await reach(page, 'SearchPage');
  await page.getByPlaceholder('请输入商品名称或者店铺名称').fill(words);
  await page.keyboard.press('Enter');
  await page
    .getByRole('link', {name: new RegExp(words)})
    .first()
    .click();
  await press(page, '加入进货单');
  await press(page, '确认');
  await page.getByText('已成功添加到进货单').waitFor();
  await press(page, '关闭');
  await press(page, '首页');
  await reach(page, 'Home');
}

test('a set meal, an exchange and goods to fetch are ordered together; a refused payment is made up for later', async () => {
  const page = await start({}, loggedIn(gateway));
  await addGoods(page, '干粉灭火器 4公斤');
  await tab(page, '进货单');
  for (const name of [/干粉灭火器/, /重磅纯棉T恤/, /冰丝翻领衫/])
    await page.getByRole('checkbox', {name}).first().click();
  await press(page, '结算(7)');
  await reach(page, 'ConfirmOrder');
  await page.getByText(/该地区不支持/).waitFor();
  await page.getByRole('button', {name: /^配送/}).first().click();
  await press(page, /安磐济南自提点/);
  await page.getByRole('radio', {name: /安磐杭州自提点/}).click();
  await press(page, /^确[认定]$/);
  await press(page, '确认');
  await press(page, /^支付方式/);
  await page.getByRole('radio', {name: '微信'}).click();
  await press(page, '确定');
  await press(page, '提交订单');
  await press(page, '支付失败');

  // The payment was for an order with each shop. Their buyer pays them one by one.
  await reach(page, 'MycommodityList');
  await page.getByText('共3件商品').locator('visible=true').first().click();
  await reach(page, 'MycommodityDetails');
  await page.getByText('逸程 帆布板鞋 经典款').last().waitFor();
  await press(page, '去支付');
  await page.getByRole('radio', {name: '余额支付'}).click();
  await press(page, '确定');
  await press(page, '确认支付');
  await page.getByLabel('请输入支付密码').fill('135790');
  await press(page, '查看详情');
  await page.getByRole('heading', {name: '待发货'}).waitFor();
  await press(page, '返回');
  await tab(page, '待支付');
  await page.getByRole('button', {name: /^济南安磐/}).waitFor();
  await page.getByRole('button', {name: /^广州衣木/}).waitFor();
  await page.getByRole('button', {name: /^厦门逸程/}).waitFor({state: 'detached'});
});
