import * as pinyin from '@/services/pinyin';
import {citySections, findCities} from './cities';

const city = (cityName: string) => ({cityCode: cityName, cityName});
const sections = citySections(
  [
    {provinceCode: '11', provinceName: '北京市', cityList: [city('北京市')]},
    {provinceCode: '34', provinceName: '安徽省', cityList: [city('安庆市'), city('蚌埠市')]},
    {provinceCode: '42', provinceName: '湖北省', cityList: [city('恩施土家族苗族自治州')]},
    {provinceCode: '50', provinceName: '重庆市', cityList: [city('重庆市')]},
    {provinceCode: '61', provinceName: '陕西省', cityList: [city('西安市')]},
    {provinceCode: '71', provinceName: '台湾省', cityList: null as never},
  ],
  pinyin,
);

test('cities stand under plain letters, without the word for city', () => {
  expect(sections.map(({key, items}) => [key, ...items.map(({cityName}) => cityName)])).toEqual([
    ['A', '安庆'],
    ['B', '北京', '蚌埠'],
    ['C', '重庆'],
    ['E', '恩施土家族苗族自治州'],
    ['X', '西安'],
  ]);
});

test.each([
  ['b', ['北京', '蚌埠']],
  ['BeiJing', ['北京']],
  ['bj', ['北京']],
  ["xi'an", ['西安']],
  ['庆', ['安庆', '重庆']],
  ['北京市', ['北京']],
  ['北x', []],
])('"%s" finds %j', (text, names) =>
  expect(findCities(sections, text).map(({cityName}) => cityName)).toEqual(names),
);
