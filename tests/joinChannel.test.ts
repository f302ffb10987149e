import {ENTERED, loggedIn, reach, setUpApp} from './app';

const {gateway, open} = setUpApp();

test('a member of no channel finds the way to join one in its mall; an invitation code leads in', async () => {
  const mall = {...(ENTERED.SHOP_AND_SITE as object), id: 91, shopId: 91, shopType: 3};
  const page = await open({...loggedIn(gateway), SHOP_AND_SITE: mall});
  await page.getByRole('button', {name: /跳过/}).click();
  const join = page.getByRole('button', {name: '我要加盟'}).last();
  await join.click();
  await reach(page, 'JoinCode');
  await join.click();
  await page.getByText('请填写邀请码').waitFor();
  await page.getByPlaceholder('输入邀请码').fill('HD2026');
  gateway.answer('GET', '/template/mobile/memberChannelMobile/findByInviteCode', {
    data: (known: object) => ({...known, creditPoint: null}),
  });
  await join.click();
  await reach(page, 'ShopAbout');
  await page.getByText('李文静').waitFor();
  // Its member may run a shop, too, which is not what he has joined.
  expect(gateway.sent('/template/mobile/memberShopMobile/findByMemberIdAndRoleId')).toEqual([]);
  const kept = await page.evaluate(() => [localStorage.SHOP_AND_SITE, localStorage.CURRENT_CHANNEL_INFO]);
  expect(kept.map(text => JSON.parse(text))).toMatchObject([{shopId: 91}, {memberId: 3151}]);
});
