import {openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const LIST = '/manage/mobile/informationMobile/list';
const CHECK = '/template/mobile/shopMobile/checkShopMemberOperate';

test('taps across the columns load the last one only, and a lost list is asked for again', async () => {
  const page = await start();
  await openPage(page, 'NewTabar');
  const newest = page.getByRole('link', {name: /办公用品集采怎么省.*2小时前/}).last();
  await newest.waitFor();
  for (const column of ['采购指南', '政策解读', '使用技巧']) {
    await page.getByRole('tab', {name: column}).click();
  }
  await page.getByText(/打印纸受潮怎么办/).waitFor();
  const lists = gateway.sent(LIST).filter(({given}) => given.pageSize === '8' && given.current === '1');
  expect(lists.map(({given}) => given.columnId)).toEqual(['', '654']);

  gateway.answer('GET', LIST, {status: 500, times: 1});
  await page.getByRole('tab', {name: '资讯热点'}).click();
  await page.getByRole('button', {name: '重试'}).click();
  await newest.waitFor();
});

test('a visitor logs in to collect an article, which a mall with news of its own keeps apart', async () => {
  const page = await start();
  gateway.answer('GET', CHECK, {data: () => 1});
  await openPage(page, 'InformationDetail', {informationId: 605});
  await page.getByRole('button', {name: '收藏', exact: true}).click();
  await reach(page, 'Login');
  await page.locator('input:visible').first().fill('13800138000');
  await page.locator('input[type=password]:visible').fill('velmora123');
  await page.keyboard.press('Enter');
  await reach(page, 'InformationDetail');
  await page.getByRole('button', {name: '收藏', exact: true}).click();
  await page.getByText('收藏成功').waitFor();
  await page.getByRole('button', {name: '取消收藏'}).waitFor();
  expect(gateway.sent('/manage/mobile/memberInformationMobile/collect')).toHaveLength(1);

  await openPage(page, 'HistoryList');
  await page.getByRole('link', {name: /电动工具电池能混用吗/}).click();
  await reach(page, 'InformationDetail');
});
