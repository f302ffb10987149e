import {PublicApi} from '@/api';
import type {ProvinceWithCities} from '@/api/types/area';
import {byLetter} from '@/services/byLetter';
import type {CityRecord} from '@/stores/locationStore';

/** A city with all that it can be found by. */
export type CityEntry = CityRecord & {
  /** As the gateway writes it: "北京市". */
  fullName: string;
  letter: string | undefined;
  /** "beijing" and "bj". */
  spelling: string;
  initials: string;
};

export type CitySection = {key: string; items: CityEntry[]};

type Pinyin = Pick<typeof import('@/services/pinyin'), 'initialOf' | 'syllablesOf'>;

/** The cities of all provinces under their letters, each without the word for "city" at its end. */
export function citySections(
  provinces: ProvinceWithCities[],
  {initialOf, syllablesOf}: Pinyin,
): CitySection[] {
  const cities = provinces.flatMap(({provinceCode, provinceName, cityList}) =>
    (cityList ?? []).map(({cityCode, cityName}): CityEntry => {
      const fullName = cityName ?? '';
      const name = fullName.replace('市', '');
      const syllables = syllablesOf(name).map(syllable => syllable.toLowerCase());
      return {
        provinceCode,
        provinceName,
        cityCode,
        cityName: name,
        fullName,
        letter: initialOf(name),
        spelling: syllables.join(''),
        initials: syllables.map(syllable => syllable.charAt(0)).join(''),
      };
    }),
  );
  return byLetter(cities, ({letter}) => letter);
}

/** The cities whose name holds the text, or whose pinyin or initials begin with it. */
export function findCities(sections: CitySection[], text: string): CityEntry[] {
  const wanted = text.trim().toLowerCase();
  const letters = wanted.replace(/[\s']/g, '');
  return sections
    .flatMap(({items}) => items)
    .filter(
      ({fullName, spelling, initials}) =>
        fullName.toLowerCase().includes(wanted) ||
        spelling.startsWith(letters) ||
        initials.startsWith(letters),
    );
}

/** The dictionary for the letters comes along with the cities. */
export async function loadCities() {
  const [reply, pinyin] = await Promise.all([
    PublicApi.getManageAreaFindProvinceCity(),
    import('@/services/pinyin'),
  ]);
  return {...reply, data: citySections(reply.data ?? [], pinyin)};
}
