import type {Page} from 'playwright-core';
import {merchants} from '../sample-gateway/data/malls';
import {members} from '../sample-gateway/data/members';
import {channelOwners} from '../sample-gateway/data/owners';
import {ENTERED, type Kept, loggedIn, reach, setUpApp} from './app';

const {gateway, open} = setUpApp();

const inMall = (mall: object): Kept => ({SHOP_AND_SITE: {...(ENTERED.SHOP_AND_SITE as object), ...mall}});

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last().click();

type Mall = {kind: string; kept: Kept; entries: Record<string, string>};

const malls: Mall[] = [
  {
    kind: 'businesses',
    kept: {},
    entries: {
      促销专场: 'Activity',
      找店铺: 'FindShop',
      人气好店: 'PopularShop',
      采购资讯: 'NewTabar',
      积分商城: 'IntegralMall',
    },
  },
  {
    kind: 'consumers',
    kept: inMall({id: 89, shopId: 89, property: 2}),
    entries: {
      每日秒杀: 'Activity',
      积分好礼: 'IntegralMall',
      找店铺: 'FindShop',
      新人指南: 'WebViewInfo',
    },
  },
  {
    kind: 'a merchant of the operator',
    kept: {...inMall({id: 901, shopId: 9010, self: 1, property: 3}), CURRENT_SELF_INFO: merchants[0]},
    entries: {
      购物车: 'Purchase',
      店庆活动: 'Activity',
      积分商城: 'IntegralMall',
      公司介绍: 'ShopAbout',
      企业资讯: 'NewTabar',
    },
  },
  {
    kind: 'a channel',
    kept: {
      ...inMall({id: 91, shopId: 91, shopType: 3}),
      CURRENT_CHANNEL_INFO: {...channelOwners[0], id: 91, shopId: 91},
    },
    entries: {
      渠道活动: 'Activity',
      公司介绍: 'ShopAbout',
      成为会员: 'ShopMemberApply',
      最近成交: 'RecentDeal',
    },
  },
];

/** Opens the page behind each entry of a main tab, and goes back. */
async function visitAll(page: Page, entries: Record<string, string>, tab: string) {
  for (const [name, code] of Object.entries(entries)) {
    const entry = page.getByText(name, {exact: true}).or(page.getByLabel(name, {exact: true}));
    await entry.locator('visible=true').first().click();
    await reach(page, code);
    await press(page, '返回');
    await reach(page, tab);
  }
}

test.each(malls)('what the home of $kind offers opens, and leads back to it', async ({kept, entries}) => {
  const page = await open({...loggedIn(gateway, members[2].phone), ...kept});
  await page.getByRole('button', {name: /跳过/}).click();
  // Malls other than that for businesses greet their buyer with coupons.
  if (kept.SHOP_AND_SITE) await press(page, '关闭');
  await visitAll(page, entries, 'Home');
});

test('what the tab of a member offers opens, and leads back to it', async () => {
  const page = await open(loggedIn(gateway, members[2].phone));
  await page.getByRole('button', {name: /跳过/}).click();
  await page.getByRole('tab', {name: '我的'}).click();
  const entries = {
    待付款: 'MycommodityList',
    '退还/售后': 'RefundRecords',
    会员中心: 'MemberInfoDetail',
    余额账户: 'AccountDetail',
    电子签章: 'Promotion',
    询价单: 'InquiryListLayout',
    报价单: 'InquiryQuotationList',
    工作台: 'ListBox',
    我的评价: 'EvaluatingManage',
    我的收藏: 'Collection',
    收货地址: 'AddressList',
    发票抬头: 'InvoiceList',
    常购清单: 'OftenBuyList',
    账号安全: 'AccountSafe',
    商城设置: 'ShopAndSite',
    常见问题: 'HelpCenter',
  };
  await visitAll(page, entries, 'Mine');
});
