import {formatMessage} from '@/services/text';

/** The gateway's word for all cities of a province, whatever language the app speaks. */
const ALL = '所有';
const isAll = (city: string) => city === ALL || city === formatMessage({id: 'popularShop.all'});

/** Where a shop is, from entries such as "浙江省/宁波市", joined with ",": its cities, or a province as a whole. */
export function areaText(areas: string | null | undefined): string {
  const places = String(areas ?? '')
    .split(',')
    .map(entry => {
      const [province, city = ''] = entry.split('/');
      return {province, city};
    });
  if (places.length > 1) {
    return places
      .map(({city}) => city)
      .filter(city => city && !isAll(city))
      .join(',');
  }
  const [{province, city}] = places;
  return isAll(city) ? province : city;
}
