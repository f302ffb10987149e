import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {useBrandsOfCategory} from './useBrandsOfCategory';

const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));

test('a category chosen while the brands of another load gets its own after them, once', async () => {
  const answers: (() => void)[] = [];
  const ask = jest
    .spyOn(PublicApi, 'getSearchMobileShopEnterpriseGetBrandByFirstCategory')
    .mockImplementation(
      ({customerCategoryId}) =>
        new Promise(resolve => {
          const id = Number(customerCategoryId);
          answers.push(() => resolve({code: 1000, message: '', data: id === 3 ? [] : [{id, name: ''}]}));
        }),
    );
  const {result} = renderHook(useBrandsOfCategory);
  for (const category of [1, 2, 3]) result.current.want(category);
  expect(ask).toHaveBeenCalledTimes(1);
  answers[0]();
  await settle();
  answers[1]();
  await settle();
  expect(result.current.loaded).toEqual({1: [{id: 1, name: ''}], 3: []});
  for (const category of [1, 3]) result.current.want(category);
  await settle();
  expect(ask).toHaveBeenCalledTimes(2);
});
