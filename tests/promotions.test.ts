import {members} from '../sample-gateway/data/members';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

test('a set meal goes from the page of its goods into the purchase list', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1071});
  await page.getByRole('button', {name: /^优惠套餐/}).click();
  // Until the panel has its meals, the last such button is the page's own below it.
  await page.getByText('优惠套餐 2').waitFor();
  await page.getByRole('button', {name: '加入进货单'}).last().click();
  await page.getByText('添加成功').waitFor();
  await openPage(page, 'Purchase');
  await page.getByRole('checkbox', {name: '拓匠 精密螺丝刀 25合1'}).waitFor();
  await page.getByRole('checkbox', {name: '拓匠 迷你电动起子 3.6伏'}).waitFor();
});

test('exchange goods are taken along with their main goods, and chosen anew from the purchase list', async () => {
  const page = await start({}, loggedIn(gateway, members[1].phone));
  await openPage(page, 'StocksSourcingDetail', {commodityId: 1131});
  await page.getByText('优惠', {exact: true}).click();
  await page.getByRole('link', {name: /满99元换购/}).click();
  await page.getByRole('checkbox', {name: '衣木 速干运动T恤'}).click();
  await page.getByRole('button', {name: '确 定'}).click();

  await reach(page, 'Purchase');
  await page.getByRole('link', {name: /换购/}).first().click();
  await page.getByText('已换购 1/3 件').waitFor();
  await page.getByRole('checkbox', {name: '衣木 速干运动T恤'}).click();
  await page.getByRole('checkbox', {name: '衣木 厨师防滑工作鞋'}).click();
  await page.getByRole('button', {name: '确 定'}).click();

  await reach(page, 'Purchase');
  await page.getByText('衣木 厨师防滑工作鞋', {exact: true}).waitFor();
  await page.getByText('衣木 速干运动T恤', {exact: true}).waitFor({state: 'hidden'});
});
