import type {Page} from 'playwright-core';
import {merchants} from '../sample-gateway/data/malls';
import {ENTERED, openPage, reach, setUpApp} from './app';

const {gateway, open, start} = setUpApp();

const MALLS = '/template/mobile/shopMobile/appShopTypeSelect';

test('from a new phone to the main tabs: consent, splash, guide, mall choice', async () => {
  const page = await open({});
  await page.getByText('不同意').click();
  await page.getByText('您需要同意本隐私政策才能继续使用').waitFor();
  await page.getByText('同意', {exact: true}).click();
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByText(/跳过 1\d/).click();
  await page.getByText('企业商城').click();
  await page.getByText('进入商城').click();
  await page.getByRole('tab', {name: '分类'}).waitFor();

  await openPage(page, 'AccountSettings');
  await page.getByText('商城设置').click();
  await page.getByRole('button', {name: '进入商城'}).waitFor();
  await page.goBack();
  await page.getByText('商城设置').waitFor();
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();

  await page.reload();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('without a connection the consent page offers another try', async () => {
  gateway.answer('GET', '/manage/contentNotice/findAllByColumnType', {status: 502, times: 1});
  gateway.answer('GET', MALLS, {silence: 'cut'});
  const page = await open({});
  await page.getByText('网络错误').waitFor();
  await page.getByRole('button', {name: '重试'}).click();
  await page.getByText('《隐私政策》').first().waitFor();
});

test('on a slow line neither the consent nor the choice of a mall waits for the start picture', async () => {
  gateway.answer('GET', '/manage/contentImage/startAndGuide', {delay: 10_000});
  gateway.answer('GET', MALLS, {delay: 2000});
  const newPhone = await open({});
  await newPhone.getByText('同意', {exact: true}).click({timeout: 4000});
  expect(await newPhone.getByText('网络超时').count()).toBe(0);

  const {SHOP_AND_SITE: _, ...kept} = ENTERED;
  const page = await open(kept);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByText('进入商城').waitFor({timeout: 6000});
  // No home stands beneath that would have nothing to show.
  expect(await page.getByText('网络超时').count()).toBe(0);
  expect(await page.getByRole('tab', {includeHidden: true}).count()).toBe(0);
});

test.each<[string, (page: Page) => Promise<unknown>]>([
  [
    'skips the splash page before it has come',
    async page => {
      await page.getByRole('button', {name: '跳过'}).click();
      await page.getByRole('tab', {name: '分类'}).waitFor();
    },
  ],
  [
    'reads another page above it',
    async page => {
      await openPage(page, 'HelpCenter');
      await page.getByText(/跳过 1\d/).waitFor({state: 'attached'});
    },
  ],
])('the guide of a new version comes at the next start for who %s', async (_, miss) => {
  gateway.answer('GET', '/manage/contentImage/startAndGuide', {delay: 2000, times: 1});
  const page = await open({...ENTERED, APP_VERSION: '0.9.0'});
  await miss(page);
  // The address of the page that is open would lead straight to it.
  await page.goto(new URL('/', page.url()).href);
  await page.locator('img[src$="start.svg"]').waitFor();
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByText(/跳过 1\d/).waitFor();
  expect(await page.evaluate(() => localStorage.getItem('APP_VERSION'))).toBe('1.0.0');
});

test('the splash page stands before the rest of the app is there, and leads on when it has come', async () => {
  const page = await open();
  let isCut = true;
  await page.route(/startApp/, route => (isCut ? route.abort() : route.continue()));
  await page.reload();
  await page.getByRole('button', {name: '跳过'}).click();
  isCut = false;
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('the home loads during the splash page, once; a load that failed then is made again after it', async () => {
  const template = '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB';
  const loaded = (page: Page) =>
    page.waitForFunction(
      path => performance.getEntriesByType('resource').some(({name}) => name.includes(path)),
      template,
    );
  let page = await open();
  await loaded(page);
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  expect(gateway.sent(template)).toHaveLength(1);

  gateway.answer('GET', template, {status: 502, times: 1});
  page = await open();
  await page.getByRole('tab', {name: '分类'}).waitFor();
  expect(gateway.sent(template)).toHaveLength(3);
});

test('a link opens its page with the main tabs beneath', async () => {
  const page = await open(ENTERED, {path: '/detail/12/34'});
  await reach(page, 'StocksSourcingDetailGroup');
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('a link that starts the app on a phone without a mall waits for the only one there is', async () => {
  const onlyMall = [{shopVOS: [{id: 88, name: '企业商城', type: 1}]}];
  gateway.answer('GET', MALLS, {data: onlyMall, delay: 500});
  const {SHOP_AND_SITE: _, ...kept} = ENTERED;
  const page = await open(kept, {path: '/detail/12/34'});
  await reach(page, 'StocksSourcingDetailGroup');
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('a channel is entered at once where it is the only mall, also when it is called self-operated', async () => {
  gateway.answer('GET', MALLS, {data: [{shopVOS: [{id: 91, name: '渠道商城', type: 3, self: 1}]}]});
  const {SHOP_AND_SITE: _, ...kept} = ENTERED;
  const page = await open(kept);
  await page.getByRole('button', {name: '跳过'}).click();
  // A channel's home is for its members alone.
  await reach(page, 'Login');
});

test('on a wide screen the console opens pages in the frame, and the browser names them', async () => {
  const page = await open(ENTERED, {viewport: {width: 1200, height: 900}});
  await page.frameLocator('iframe').getByRole('tab', {name: '分类'}).waitFor();
  await openPage(page, 'HelpCenter');
  await reach(page, 'HelpCenter');
});

test('a tab can be asked for by its name from any page, and a page that lies beneath comes back', async () => {
  const page = await start();
  await openPage(page, 'HelpCenter');
  await openPage(page, 'MyIntegral');
  await openPage(page, 'PurchaseOrder');
  await page.getByRole('tab', {name: '进货单', selected: true}).waitFor();
});

test('a double tap on goods opens them once', async () => {
  const page = await open({...ENTERED, SHOP_AND_SITE: {id: 89, shopId: 89, shopType: 1, property: 2}});
  await page.getByRole('button', {name: '跳过'}).click();
  const goods = page.getByRole('link', {name: /¥/}).first();
  // On a phone both taps arrive before the new page has covered the old one.
  await goods.evaluate((link: HTMLElement) => {
    link.click();
    link.click();
  });
  await reach(page, 'StocksSourcingDetail');
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});

test('in a mall without such a tab, the page of the tab opens by itself', async () => {
  const page = await open({
    ...ENTERED,
    SHOP_AND_SITE: {id: 90, shopId: 90, shopType: 1, property: 3, self: 1},
    CURRENT_SELF_INFO: merchants[0],
  });
  await page.getByRole('button', {name: '跳过'}).click();
  await page.getByRole('tab', {name: '我的'}).waitFor();
  await openPage(page, 'PurchaseOrder');
  await reach(page, 'Purchase');
});

test('a page opened during the splash stays, with the main tabs beneath', async () => {
  const page = await open();
  await page.getByRole('button', {name: '跳过'}).waitFor();
  await openPage(page, 'HelpCenter');
  await page.getByText(/^跳过/).waitFor({state: 'detached'});
  await page.getByRole('button', {name: '返回'}).click();
  await page.getByRole('tab', {name: '分类'}).waitFor();
});
