import type {Page} from 'playwright-core';
import {codes} from '../sample-gateway/state/codes';
import {sendOrders} from '../sample-gateway/state/orders';
import {reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const PHONE = '13700137000';
const PASSWORD = 'flower2027';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', {name}).click();
const type = (page: Page, hint: string, text: string) => page.getByPlaceholder(hint).last().fill(text);

async function register(page: Page) {
  await tab(page, '我的');
  await page.getByText('登录/注册').click();
  await press(page, '快速注册');
  await type(page, '请输入手机号码', PHONE);
  await press(page, '获取验证码');
  await page.getByText(/^5\ds$/).waitFor();
  await type(page, '请输入验证码', codes(gateway).get(PHONE)!);
  await type(page, '请输入登录密码', PASSWORD);
  await type(page, '请再次输入密码', PASSWORD);
  await page.getByRole('checkbox', {name: '阅读并同意'}).click();
  await press(page, '下一步');
  await page.getByText('个人会员').click();
  await press(page, '下一步');
  await press(page, '进入首页');
  await reach(page, 'Home');
}

async function addAddress(page: Page) {
  await page.getByText('请选择收货地址').click();
  await press(page, /新增收货地址/);
  await page.getByRole('textbox', {name: '收货人'}).fill('苏禾');
  await page.getByRole('textbox', {name: '手机号码'}).fill(PHONE);
  await page.getByRole('textbox', {name: '详细地址'}).fill('中山东一路18号');
  await press(page, /^收货地区/);
  for (const name of ['上海市', '上海市', '黄浦区', '外滩街道'])
    await page.getByRole('radio', {name}).click();
  await press(page, '保存');
  await page.getByText('苏禾').click();
  await reach(page, 'ConfirmOrder');
}

test('a visitor registers, finds goods, buys them with a coupon, receives them and tells how they are', async () => {
  const page = await start();
  await register(page);

  await page.getByText('搜索商品、品牌或店铺').first().click();
  await reach(page, 'SearchPage');
  await type(page, '请输入商品名称或者店铺名称', '背包');
  await page.keyboard.press('Enter');
  await page
    .getByRole('link', {name: /户外徒步背包/})
    .first()
    .click();
  await press(page, '立即购买');
  await type(page, '请输入用户名/手机号', PHONE);
  await type(page, '请输入密码', PASSWORD);
  await page.keyboard.press('Enter');

  await reach(page, 'StocksSourcingDetail');
  await page.getByText('新人专享券').click();
  await page.getByRole('button', {name: '立即领取'}).nth(1).click();
  await page.getByText('领取成功').waitFor();
  await press(page, '完成');
  await press(page, '立即购买');
  await page.getByRole('radio', {name: '雾蓝'}).click();
  await press(page, '确认');
  await reach(page, 'ConfirmOrder');
  await addAddress(page);
  await page.getByText('-￥50.00').waitFor();
  await press(page, /^支付方式/);
  await page.getByRole('radio', {name: '微信'}).click();
  await press(page, '确定');
  await press(page, '提交订单');
  await press(page, '支付成功');
  await press(page, '查看详情');
  await page.getByText('待发货').waitFor();

  sendOrders(gateway, Infinity);
  await press(page, '返回');
  await reach(page, 'MycommodityList');
  await press(page, '返回');
  await tab(page, '我的');
  await page.getByText('待收货').click();
  await page.getByText('颜色:雾蓝').waitFor();
  await press(page, '查看物流');
  await page.getByText('顺丰速运').waitFor();
  await press(page, '返回');
  await press(page, '确认收货');
  await reach(page, 'MycommodityDetails');
  await press(page, '确认收货');
  await press(page, '确认');
  await page.getByText('没有相关订单').waitFor();

  await press(page, '返回');
  await page.getByText('待评价').last().click();
  await press(page, '写评价');
  await reach(page, 'Evaluating');
  await page.getByRole('textbox').last().fill('背着很轻');
  await press(page, '发布评价');
  await reach(page, 'EvaluatingManage');
  await tab(page, '已评价(1)');
  await page.getByText('背着很轻').waitFor();
});
