import type {AddressRecord} from '@/api/types/address';
import {areaFields, getStockStorage, setStockStorage} from './deliveryTo';
import {DELIVERY_TO, setAsyncStorage} from './storage';

const area = [
  {name: '浙江省', code: '330000'},
  {name: '杭州市', code: '330100'},
];

test('the phone keeps one choice, whatever its kind', async () => {
  await setStockStorage('areaIndexes', {data: area});
  await setStockStorage('address', {data: {id: 7} as AddressRecord});
  expect(await getStockStorage()).toEqual({type: 'address', data: {id: 7}});
});

test.each(['{"type":"addr', {type: 'address'}])('the damaged record %j counts as no choice', async record => {
  await setAsyncStorage(DELIVERY_TO, record);
  expect(await getStockStorage()).toBeNull();
});

test('levels that an area lacks are empty', () => {
  expect(areaFields(area)).toMatchObject({cityName: '杭州市', districtCode: '', streetName: ''});
});
