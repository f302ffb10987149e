import {openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

test('goods for points are found by what they cost, and by category', async () => {
  const page = await start();
  await openPage(page, 'IntegralMall', {hasBack: true});
  await page.getByRole('tab', {name: '101-500积分'}).click();
  await page
    .getByRole('link', {name: /墨与白 按动中性笔/})
    .last()
    .waitFor();
  expect(gateway.sent('/search/mobile/shop/score/getCommodityList').at(-1)?.given).toMatchObject({
    min: 101,
    max: 500,
    priceTypeList: [3],
  });

  await page.getByRole('link', {name: '五金工具'}).click();
  await reach(page, 'IngralCommodityList');
  await page.getByText('所需积分').click();
  await page.getByRole('link', {name: /拓匠 电工工具箱 72件/}).click();
  await reach(page, 'PointsSourcingDetail');
  await page.getByRole('button', {name: '立即兑换'}).waitFor();
});
