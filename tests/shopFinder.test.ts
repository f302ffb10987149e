import {openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const SHOPS = '/template/mobile/memberShopMobile/memberShopList';

test('a lost page in the middle comes with another try, and another city has its own shops, or none', async () => {
  const page = await start();
  await openPage(page, 'FindShop');
  const shop = (name: string) => page.getByRole('link', {name: new RegExp(`^${name}.*进店`)}).last();
  await shop('云岭茶业旗舰店').waitFor();

  gateway.answer('GET', SHOPS, {status: 500, times: 1});
  const pages = () => gateway.sent(SHOPS).map(({given}) => given.current);
  await shop('逸程服饰旗舰店').scrollIntoViewIfNeeded();
  const retry = page.getByRole('button', {name: /加载失败/});
  await retry.waitFor();
  expect(pages()).toEqual(['1', '2']);
  await retry.click();
  await shop('砺工工具旗舰店').waitFor();
  expect(pages().slice(0, 3)).toEqual(['1', '2', '2']);

  await openPage(page, 'SwitchCity');
  await page.getByPlaceholder(/请输入城市名/).fill('xian');
  await page.getByRole('button', {name: '西安'}).click();
  await reach(page, 'FindShop');
  await page.getByText('暂无数据').waitFor();
  expect(gateway.sent(SHOPS).at(-1)?.given).toMatchObject({current: '1', cityCode: '610100'});
});
