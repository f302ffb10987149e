/** Cities with their place on the map (degrees east and north). */
type City = {cityCode: string; cityName: string; east: number; north: number};
type Province = {provinceCode: string; provinceName: string; cities: City[]};

const province = (
  provinceCode: string,
  provinceName: string,
  ...cities: [cityCode: string, cityName: string, east: number, north: number][]
): Province => ({
  provinceCode,
  provinceName,
  cities: cities.map(([cityCode, cityName, east, north]) => ({cityCode, cityName, east, north})),
});

export const provinces: Province[] = [
  province('110000', '北京市', ['110100', '北京市', 116.4, 39.9]),
  province('120000', '天津市', ['120100', '天津市', 117.2, 39.13]),
  province('310000', '上海市', ['310100', '上海市', 121.47, 31.23]),
  province('500000', '重庆市', ['500100', '重庆市', 106.55, 29.56]),
  province(
    '320000',
    '江苏省',
    ['320100', '南京市', 118.8, 32.06],
    ['320200', '无锡市', 120.3, 31.57],
    ['320500', '苏州市', 120.62, 31.32],
  ),
  province(
    '330000',
    '浙江省',
    ['330100', '杭州市', 120.15, 30.28],
    ['330200', '宁波市', 121.55, 29.88],
    ['330300', '温州市', 120.67, 28.0],
  ),
  province('350000', '福建省', ['350100', '福州市', 119.3, 26.08], ['350200', '厦门市', 118.1, 24.46]),
  province('370000', '山东省', ['370100', '济南市', 117.0, 36.65], ['370200', '青岛市', 120.33, 36.07]),
  province('410000', '河南省', ['410100', '郑州市', 113.65, 34.76]),
  province('420000', '湖北省', ['420100', '武汉市', 114.31, 30.52]),
  province('430000', '湖南省', ['430100', '长沙市', 113.0, 28.21]),
  province(
    '440000',
    '广东省',
    ['440100', '广州市', 113.23, 23.16],
    ['440300', '深圳市', 114.07, 22.62],
    ['440600', '佛山市', 113.11, 23.05],
  ),
  province('510000', '四川省', ['510100', '成都市', 104.06, 30.67]),
  province('530000', '云南省', ['530100', '昆明市', 102.73, 25.04]),
  province('610000', '陕西省', ['610100', '西安市', 108.95, 34.27]),
];

/** The city that a position lies nearest to. */
export function cityAt(east: number, north: number) {
  const cities = provinces.flatMap(({cities, ...province}) => cities.map(city => ({...province, ...city})));
  const distance = (city: City) => Math.hypot(city.east - east, city.north - north);
  return cities.reduce((nearest, city) => (distance(city) < distance(nearest) ? city : nearest));
}
