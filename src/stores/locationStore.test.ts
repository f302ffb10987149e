import {autorun} from 'mobx';
import {currentPosition} from '@/platform/position';
import {request} from '@/services/request';
import {CURRENT_CITY, removeAsyncStorage} from '@/services/storage';
import {LocationStore} from './locationStore';

jest.mock('@/platform/position', () => ({
  currentPosition: jest.fn(async () => ({longitude: 120.2, latitude: 30.3})),
}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));

const hangzhou = {provinceCode: '330000', provinceName: '浙江省', cityCode: '330100', cityName: '杭州市'};
const shanghai = {provinceCode: '310000', provinceName: '上海市', cityCode: '310100', cityName: '上海市'};

beforeEach(() => {
  const data = {...hangzhou, province: hangzhou.provinceName};
  jest
    .mocked(request)
    .mockReset()
    .mockResolvedValue({code: 1000, message: '', data} as never);
});

test('the city is looked up once for all who ask meanwhile, and found again it tells nobody', async () => {
  const store = new LocationStore(null as never);
  await store.getCurrentCity();
  expect(request).toHaveBeenCalledTimes(1);
  expect(store.currentCity).toEqual(hangzhou);

  const told = jest.fn(() => store.currentCity);
  autorun(told);
  await store.getCurrentCity();
  expect(told).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a city that the buyer chooses during the look-up stays', async () => {
  const store = new LocationStore(null as never);
  const search = store.getCurrentCity();
  store.updateCurrentCity(shanghai);
  await search;
  expect(store.currentCity).toEqual(shanghai);
});

test('a phone that cannot tell where it is: Beijing as a guess, until the buyer chooses, also after a restart', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(currentPosition).mockRejectedValue(new Error('no such service'));
  await removeAsyncStorage(CURRENT_CITY);
  const store = new LocationStore(null as never);
  await store.getCurrentCity();
  expect(store).toMatchObject({currentCity: {cityCode: '110100'}, isGuess: true});

  store.updateCurrentCity(shanghai);
  expect(store.isGuess).toBe(false);
  const restarted = new LocationStore(null as never);
  await restarted.getCurrentCity();
  expect(restarted).toMatchObject({currentCity: shanghai, isGuess: false});
});
