import AsyncStorage from '@react-native-async-storage/async-storage';
import {getAsyncStorage, removeAsyncStorage, setAsyncStorage} from './storage';

test.each([
  ['true', true],
  ['12', 12],
  ['0012', '0012'],
  ['2.10', '2.10'],
  ['9507199254740993', '9507199254740993'],
  ['abc', 'abc'],
  [{id: 1}, {id: 1}],
  ['{"id":1}', {id: 1}],
  [null, null],
])('%j is read back as %j', async (stored, read) => {
  expect(await setAsyncStorage('SHOP_AND_SITE', stored)).toBeNull();
  expect(await getAsyncStorage('SHOP_AND_SITE')).toEqual(read);
});

test('a full phone is reported by a write, and a removal never fails', async () => {
  const full = new Error('disk full');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(full);
  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValueOnce(full);
  expect(await setAsyncStorage('APP_VERSION', '1')).toBe(full);
  await expect(removeAsyncStorage('APP_VERSION')).resolves.toBeUndefined();
});
