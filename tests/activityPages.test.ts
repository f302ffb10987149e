import type {Page} from 'playwright-core';
import {openPage, setUpApp} from './app';

const {gateway, start} = setUpApp();

const PAGE = '/template/mobile/activityPage/get';

/** What the developer's console has at hand. */
type Console = {
  app: {
    stores: {
      userStore: {setUserInfo(user: object): Promise<void>};
      purchaseOrderStore: {shopMessageStore: Record<string, {count: number}[]>};
    };
  };
};

/** The sample page with every kind of promotion, cut down to one of them. */
async function openSection(name: string): Promise<Page> {
  gateway.answer('GET', PAGE, {
    data: (template: {adornContent: Record<string, object>}) => ({
      ...template,
      adornContent: {[name]: template.adornContent[name]},
    }),
  });
  const page = await start();
  await openPage(page, 'Activity', {id: 903});
  return page;
}

/** How many pieces of each goods go to checkout. */
async function orderedCounts(page: Page): Promise<number[]> {
  const lines = await page.waitForFunction(() => {
    const {shopMessageStore} = (window as unknown as Console).app.stores.purchaseOrderStore;
    const all = Object.values(shopMessageStore).flat();
    return all.length > 0 && all.map(({count}) => count);
  });
  return (await lines.jsonValue()) as number[];
}

test('of a combination the buyer takes as many goods as it has, and no more', async () => {
  const page = await openSection('combination');
  for (const index of [0, 2, 4, 5]) await page.getByRole('checkbox').nth(index).click();
  await page.getByText('已选(3/3)').waitFor();
  await page.getByText('立即抢购').click();
  expect(await orderedCounts(page)).toEqual([1, 1, 1]);
});

test('a quantity is typed without opening the goods around it, and outlives a login', async () => {
  const page = await openSection('giveCoupon');
  const quantity = page.getByLabel('数量').first();
  await quantity.click();
  await quantity.fill('4');
  const reload = page.waitForResponse(/platformActivityPageAdorn/);
  await page.evaluate(() => (window as unknown as Console).app.stores.userStore.setUserInfo({userId: 1}));
  await reload;
  await quantity.fill('');
  await page.getByRole('button', {name: '立即购买'}).first().click();
  expect(await orderedCounts(page)).toEqual([4]);
});
