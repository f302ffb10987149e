import {allGoods} from './goods';
import {completions, findGoods, markedName, type Search} from './search';

const names = (search: Search) => findGoods(allGoods, search).map(({name}) => name);

test.each<[string, Search, (name: string) => boolean]>([
  ['words', {name: '海岚 电热水壶'}, name => /^海岚.*水壶/.test(name)],
  ['a price in a category', {categoryId: 30111, max: 120}, name => /壶/.test(name)],
  ['brands', {brandIdList: [71, 72]}, name => /^(海岚|暖屿)/.test(name)],
])('a search by %s finds those goods alone', (_, search, fits) => {
  const found = names(search);
  expect(found.length).toBeGreaterThan(0);
  expect(found.length).toBeLessThan(200);
  expect(found.filter(name => !fits(name))).toEqual([]);
});

test('a price order goes by what the buyer reads, goods without a price last', () => {
  const found = findGoods(allGoods, {name: '咖啡机', orderType: 4});
  expect(found[0].price).toBeLessThan(found[1].price);
  expect(found.at(-1)).toMatchObject({priceType: 2});
});

test('there is enough to scroll through; goods for another province stay out', () => {
  expect(names({}).length).toBeGreaterThan(1000);
  const inBeijing = findGoods(allGoods, {provinceCode: 110000});
  expect(inBeijing.some(({id}) => id === 1006)).toBe(false);
});

test('suggestions begin with the category; a found name has its words marked', () => {
  expect(completions(allGoods, '电热')[0]).toBe('电热水壶');
  expect(completions(allGoods, ' ')).toEqual([]);
  expect(markedName('海岚 恒温电水壶', '水壶')).toBe('海岚 恒温电<span>水壶</span>');
});
