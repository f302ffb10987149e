import {openPage, reach, setUpApp} from './app';

const {start} = setUpApp();

test('an invitation code leads into the channel and its mall', async () => {
  const page = await start();
  await openPage(page, 'JoinCode', {siteInfo: {shopId: 91, shopName: '维洛渠道商城', shopType: 3}});
  const join = page.getByRole('button', {name: '我要加盟'});
  await join.click();
  await page.getByText('请填写邀请码').waitFor();
  await page.getByPlaceholder('输入邀请码').fill('HD2026');
  await join.click();
  await reach(page, 'ShopAbout');
  const kept = await page.evaluate(() => [localStorage.SHOP_AND_SITE, localStorage.CURRENT_CHANNEL_INFO]);
  expect(kept.map(text => JSON.parse(text))).toMatchObject([{shopId: 91}, {memberId: 3151}]);
});
