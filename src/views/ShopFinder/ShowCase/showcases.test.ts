import {PublicApi} from '@/api';
import {showcaseOf} from './showcases';

const call = jest.spyOn(PublicApi, 'postSearchMobileShopEnterpriseGetCategoryBrand');

test('a gateway that gives the same categories on each page ends the list', async () => {
  const categories = [301, 302].map(id => ({id, name: String(id), brandResponseList: []}));
  call.mockResolvedValue({code: 1000, message: '', data: categories});
  const brands = showcaseOf(6)!;
  const page = async (current: number) =>
    (await brands.ask(['301', 302], {current, pageSize: 10}))?.data as {data: unknown[]};
  expect((await page(1)).data).toHaveLength(2);
  expect((await page(2)).data).toEqual([]);
  expect(call).toHaveBeenLastCalledWith({current: 2, pageSize: 10, idList: [301, 302]});
});

test('goods without ids, and unknown kinds, have nothing to ask for', () => {
  expect(showcaseOf('1')?.ask([], {current: 1, pageSize: 10})).toBeUndefined();
  expect(showcaseOf(9)).toBeUndefined();
});
