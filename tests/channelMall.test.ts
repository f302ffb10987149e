import type {Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {channelOwners} from '../sample-gateway/data/owners';
import {ENTERED, loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, open, start} = setUpApp();

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', {name}).click();

test('a buyer changes to his channel’s mall, logs in there, and orders from its purchase list', async () => {
  const {phone, password} = members[2];
  const page = await start({}, loggedIn(gateway, phone));
  await tab(page, '我的');
  await page.getByText('商城设置').click();
  await page.getByText('渠道商城').click();
  await press(page, '进入商城');
  await page.getByPlaceholder('请输入用户名/手机号').fill(phone);
  await page.getByPlaceholder('请输入密码').last().fill(password);
  await page.keyboard.press('Enter');

  await reach(page, 'Home');
  await page.getByText('上海华东渠道服务有限公司').waitFor();
  await press(page, '关闭');
  await page.getByText('¥47.20').click();
  await press(page, '加入进货单');
  await press(page, '确认');
  await page.getByText('已成功添加到进货单').waitFor();
  await press(page, '关闭');
  await press(page, '首页');
  await tab(page, '进货单');
  await page.getByRole('checkbox', {name: /折叠旅行包/}).click();
  await press(page, '结算(1)');
  await press(page, /^支付方式/);
  await page.getByRole('radio', {name: '微信'}).click();
  await press(page, '确定');
  await press(page, '提交订单');
  await press(page, '支付成功');
  await press(page, '查看详情');
  await page.getByText('维洛渠道商城').waitFor();
  expect(gateway.sent('/order/mobile/create/buyer')[0].given).toMatchObject({shopId: 91, shopType: 3});
});

/** What the phone of a member keeps who is in the first channel's mall. */
const inChannel = () => ({
  ...loggedIn(gateway, members[2].phone),
  SHOP_AND_SITE: {...(ENTERED.SHOP_AND_SITE as object), id: 91, shopId: 91, shopType: 3},
  CURRENT_CHANNEL_INFO: channelOwners[0],
});

test('the coupon of a shop leads to its goods, which a channel knows by the shop’s member', async () => {
  const page = await open(inChannel());
  await press(page, /跳过/);
  await press(page, '关闭');
  await openPage(page, 'ShopHome', {shopId: 4001});
  await page.getByText('进店有礼').waitFor();
  await press(page, '去使用');
  await page.getByRole('link', {name: /海岚 双层防烫电热水壶/}).waitFor();
});

test('a member of two channels changes to the other one with all tabs; after his logout none shows', async () => {
  const page = await open(inChannel());
  await press(page, /跳过/);
  await press(page, '关闭');
  await tab(page, '分类');
  await page.getByText('厨房电器').waitFor();
  await tab(page, '首页');
  await press(page, '请选择进入的渠道商城');
  await page.getByRole('radio', {name: channelOwners[1].memberName}).click();
  await press(page, '进入商城');
  await tab(page, '分类');
  await page.getByText('床品布艺').waitFor();

  await openPage(page, 'AccountSettings');
  await press(page, '退出登录');
  await reach(page, 'Login');
  await press(page, '首页');
  await page.getByText('请登录后查看').waitFor();
});
