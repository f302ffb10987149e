import {PublicApi} from '@/api';
import {byLetter} from '@/services/byLetter';
import type {AreaLevel} from '@/services/deliveryTo';
import {CODE_SUCCESS} from '@/services/request';
import type {CityRecord} from '@/stores/locationStore';

/** Province, city, district and street. */
const MOST_LEVELS = 4;

/** A city down to its first street, as far as the levels load: goods may be sold in some districts only. */
export async function completeArea(city: CityRecord) {
  const levels: AreaLevel[] = [
    {name: city.provinceName, code: city.provinceCode},
    {name: city.cityName, code: city.cityCode},
  ];
  while (levels.length < MOST_LEVELS) {
    const pcode = levels[levels.length - 1].code;
    const reply = await PublicApi.getManageMobileAreaFindByPCode({pcode}, {showError: false}).catch(
      () => null,
    );
    if (reply?.code !== CODE_SUCCESS) return {levels, isWhole: false};
    const first = byLetter(reply.data ?? [], ({firstName}) => firstName)[0]?.items[0];
    if (!first) break;
    levels.push({name: first.name, code: first.code});
  }
  return {levels, isWhole: true};
}
