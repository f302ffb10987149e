import {ENTERED, openPage, setUpApp} from './app';

const {gateway, start} = setUpApp();
const GOODS = '/search/mobile/shop/enterprise/getCommodityList';

/** What the searches so far have asked for, without the hot goods that the page shows at first. */
const asked = () =>
  gateway
    .sent(GOODS)
    .map(({given}) => given)
    .filter(given => given.pageSize === 10);

test('from the first letter to the goods, and back to the same row', async () => {
  const page = await start();
  await openPage(page, 'SearchPage');
  const field = page.getByPlaceholder('请输入商品名称或者店铺名称');
  await page.getByText('热门排行').waitFor();
  // The field has the focus already.
  await page.keyboard.type('水壶');
  await page.getByRole('button', {name: '电热水壶', exact: true}).click();
  await page.getByText('已售').first().waitFor();
  expect(await field.inputValue()).toBe('电热水壶');

  await page.getByRole('button', {name: '筛选'}).click();
  await page.getByRole('checkbox', {name: '海岚'}).click();
  await page.getByRole('checkbox', {name: '云膳'}).click();
  await page.getByPlaceholder('最低价').fill('1500');
  await page.getByPlaceholder('最高价').fill('100');
  await page.getByRole('button', {name: '确定'}).click();
  await page.getByRole('button', {name: '价格'}).click();
  await page
    .getByRole('link', {name: /10个装/})
    .first()
    .waitFor();
  const narrowed = {name: '电热水壶', brandIdList: [71, 73], min: 100, max: 1500, orderType: 3};
  expect(asked().at(-1)).toMatchObject(narrowed);

  const last = page.getByRole('link', {name: /便携折叠烧水壶 差旅款 2个装/});
  await page.mouse.move(200, 600);
  for (let turns = 0; turns < 40 && !(await last.count()); turns++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
  await last.scrollIntoViewIfNeeded();
  const {y} = (await last.boundingBox())!;
  const calls = asked().length;
  await last.click();
  await page.getByText('商品详情').first().waitFor();
  await page.getByRole('button', {name: '返回'}).last().click();
  await last.waitFor();
  expect((await last.boundingBox())!.y).toBeCloseTo(y, 0);
  expect(asked()).toHaveLength(calls);
});

test("late suggestions wait for the next tap on the field, and don't cover what was found meanwhile", async () => {
  const page = await start({}, {...ENTERED, searchHistory: [{name: '电热水壶', time: 1}]});
  let answer = () => {};
  const isFound = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route(/getCommodityCompletion/, route => isFound.then(() => route.continue()));
  await openPage(page, 'SearchPage');
  await page.getByText('热门排行').waitFor();
  await page.keyboard.type('水');
  await page.getByRole('button', {name: '电热水壶', exact: true}).click();
  await page.getByText('已售').first().waitFor();
  const late = page.waitForResponse(/getCommodityCompletion/);
  answer();
  await (await late).finished();
  await page.waitForTimeout(300);
  const suggestion = page.getByRole('button', {name: '海岚 电热水壶', exact: true});
  expect(await suggestion.count()).toBe(0);
  await page.getByPlaceholder('请输入商品名称或者店铺名称').click();
  await suggestion.click();
});

test('the same link shows its category once more, the tab itself keeps what was chosen last', async () => {
  gateway.answer('GET', '/template/mobile/categoryMobile/checkCategory', {data: false});
  const page = await start();
  const press = (name: string) => page.getByRole('tab', {name}).last().click();
  const reachCategory = (name: string) => page.getByRole('tab', {name, selected: true}).waitFor();
  const shortcut = page.getByRole('link', {name: '手机数码'}).first();
  await shortcut.click();
  await reachCategory('手机数码');
  await press('办公文具');
  await press('首页');
  await press('分类');
  await reachCategory('办公文具');
  await press('首页');
  await shortcut.click();
  await reachCategory('手机数码');
});
