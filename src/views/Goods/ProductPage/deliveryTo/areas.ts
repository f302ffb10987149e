import {PublicApi} from '@/api';
import {byLetter} from '@/services/byLetter';
import type {AreaLevel} from '@/services/deliveryTo';
import type {CityRecord} from '@/stores/locationStore';

/** Province, city, district and street. */
const MOST_LEVELS = 4;

/** A city down to its first street: goods may be sold in some districts only. */
export async function completeArea(city: CityRecord): Promise<AreaLevel[]> {
  const levels: AreaLevel[] = [
    {name: city.provinceName, code: city.provinceCode},
    {name: city.cityName, code: city.cityCode},
  ];
  while (levels.length < MOST_LEVELS) {
    const pcode = levels[levels.length - 1].code;
    const reply = await PublicApi.getManageMobileAreaFindByPCode({pcode}, {showError: false}).catch(
      () => null,
    );
    const first = byLetter(reply?.data ?? [], ({firstName}) => firstName)[0]?.items[0];
    if (!first) break;
    levels.push({name: first.name, code: first.code});
  }
  return levels;
}
