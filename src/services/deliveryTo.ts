import type {AddressRecord} from '@/api/types/address';
import {DELIVERY_TO, getAsyncStorage, setAsyncStorage} from './storage';

/** One level of an area: a province, a city, a district or a street. */
export type AreaLevel = {name: string; code: string};

/** Where the buyer last wanted goods delivered. The phone keeps one choice, not one of each kind. */
export type DeliveryTo =
  | {type: 'address'; data: AddressRecord}
  /** One to four levels, the province first. `isGuess`: made up from where the phone is, not chosen. */
  | {type: 'areaIndexes'; data: AreaLevel[]; isGuess?: boolean};

export const setStockStorage = <Type extends DeliveryTo['type']>(
  type: Type,
  record: Omit<Extract<DeliveryTo, {type: Type}>, 'type'> & {type?: DeliveryTo['type']},
) => setAsyncStorage(DELIVERY_TO, {type, ...record});

/** Null also for a damaged record. */
export async function getStockStorage() {
  const stored = await getAsyncStorage<DeliveryTo>(DELIVERY_TO);
  return stored?.data && (stored.type === 'address' || stored.type === 'areaIndexes') ? stored : null;
}

/** An area in the fields of an address; levels that it lacks are empty. `areaLevels` reads them back. */
export function areaFields([province, city, district, street]: (AreaLevel | undefined)[]) {
  return {
    provinceCode: province?.code ?? '',
    provinceName: province?.name ?? '',
    cityCode: city?.code ?? '',
    cityName: city?.name ?? '',
    districtCode: district?.code ?? '',
    districtName: district?.name ?? '',
    streetCode: street?.code ?? '',
    streetName: street?.name ?? '',
  };
}

/** The levels of the area that an address lies in. A record that names no province has none. */
export function areaLevels(address: Partial<Record<keyof ReturnType<typeof areaFields>, string | null>>) {
  const levels = (['province', 'city', 'district', 'street'] as const).map(level => ({
    code: address[`${level}Code`] ?? '',
    name: address[`${level}Name`] ?? '',
  }));
  const end = levels.findIndex(({code}) => !code);
  return end < 0 ? levels : levels.slice(0, end);
}
