import {PublicApi} from '@/api';
import type {Area} from '@/api/types/area';
import type {AreaLevel} from '@/services/deliveryTo';
import type {CityRecord} from '@/stores/locationStore';

/** Province, city, district and street. */
export const MOST_LEVELS = 4;

export type LetterSection = {key: string; items: Area[]};

/** Areas by the letter that their names begin with, from A to Z. */
export function byLetter(areas: Area[] | null | undefined): LetterSection[] {
  const sections = new Map<string, LetterSection>();
  for (const area of areas ?? []) {
    const key = area.firstName ?? '';
    if (!key) continue;
    if (!sections.has(key)) sections.set(key, {key, items: []});
    sections.get(key)?.items.push(area);
  }
  return [...sections.values()].sort((one, other) => one.key.charCodeAt(0) - other.key.charCodeAt(0));
}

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
    const first = byLetter(reply?.data)[0]?.items[0];
    if (!first) break;
    levels.push({name: first.name, code: first.code});
  }
  return levels;
}
