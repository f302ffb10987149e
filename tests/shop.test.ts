import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).last();

test('a shop that is collected in its header is collected in its profile, and stays so', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'ShopHome', {shopId: 2001});
  await page.getByRole('button', {name: '关闭'}).last().click();
  await page.getByRole('button', {name: '收藏', exact: true}).click();
  await page.getByText('收藏成功').waitFor();

  // The name leads to the profile, which is a tab of this shop.
  await page.getByRole('link', {name: /海岚电器旗舰店/}).click();
  await page.getByRole('button', {name: '已收藏'}).last().waitFor();
  await page.getByRole('button', {name: '进店'}).click();
  expect(await tab(page, '首页').getAttribute('aria-selected')).toBe('true');

  await openPage(page, 'ShopHome', {shopId: 2002});
  await page.getByText('暖屿生活电器').waitFor();
  await page.getByRole('button', {name: '收藏', exact: true}).last().waitFor();
  await openPage(page, 'ShopAbout', {type: 'shop', shopInfo: {memberId: 4001, roleId: 4201}});
  await page.getByRole('button', {name: '已收藏'}).last().waitFor();
});

test('the introduction of a shop opens over the whole page', async () => {
  const page = await start();
  await openPage(page, 'ShopAbout', {type: 'shop', shopInfo: {memberId: 4001, roleId: 4201}});
  await page.getByText('公司介绍：').click();
  const mask = page.getByRole('button', {name: '关闭'}).filter({visible: true}).first();
  expect(await mask.boundingBox()).toEqual({x: 0, y: 0, width: 390, height: 844});
});

test('a visitor who wants to join logs in, and finds what he has as a member', async () => {
  const page = await start();
  await openPage(page, 'ShopApply', {shopInfo: {memberId: 4001, roleId: 4201}});
  await page.getByRole('button', {name: '立即加入'}).click();
  await page.getByRole('button', {name: '登录'}).last().click();
  await reach(page, 'Login');
  await page.locator('input:visible').first().fill('13800138000');
  await page.locator('input[type=password]:visible').fill('velmora123');
  await page.keyboard.press('Enter');
  await page.getByText('银牌会员').last().waitFor();
  await page.getByText('12,680').waitFor();
});

test('a shop that has laid out no home page still shows its goods', async () => {
  gateway.answer('GET', '/template/mobile/memberShopMobile/memberShopMain', {
    data: (shop: object) => ({...shop, adornContent: null}),
  });
  const page = await start();
  await openPage(page, 'ShopHome', {shopId: 2001});
  await page.getByRole('button', {name: '去逛逛'}).click();
  await reach(page, 'CommodityList');
  await page.getByRole('link', {name: /海岚 双层防烫电热水壶/}).waitFor();
});

test('wherever its first page stands in the bar, the way out of a shop leads over that one alone', async () => {
  gateway.answer('GET', '/template/mobile/memberShopMobile/memberShopMain', {
    data: (shop: object) => {
      const details = [
        {type: 2, name: '全部商品'},
        {type: 1, name: '首页'},
        {type: 5, name: '会员'},
      ];
      return {...shop, adornContent: {bottom: {details}}};
    },
  });
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'ShopHome', {shopId: 2005});
  const back = () => page.getByRole('button', {name: '返回'}).last().click();
  await tab(page, '会员').click();
  await page.getByRole('button', {name: '立即加入'}).click();
  await page.getByRole('textbox', {name: '联系人'}).fill('林夏');
  await page.getByRole('button', {name: '提交审核'}).click();
  await page.getByRole('button', {name: '审核中'}).waitFor();
  await reach(page, 'ShopHome');
  await back();
  expect(await tab(page, '首页').getAttribute('aria-selected')).toBe('true');
  await back();
  await reach(page, 'Home');
});
