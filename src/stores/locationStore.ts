import {makeAutoObservable, observableStruct, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import {currentPosition} from '@/platform/position';
import {CODE_SUCCESS} from '@/services/request';
import {CURRENT_CITY, getAsyncStorage, removeAsyncStorage, setAsyncStorage} from '@/services/storage';
import type {RootStore} from './rootStore';

export type CityRecord = {provinceCode: string; provinceName: string; cityCode: string; cityName: string};

const BEIJING: CityRecord = {
  provinceCode: '110000',
  provinceName: '北京',
  cityCode: '110100',
  cityName: '北京市',
};

/** Milliseconds for which a phone that was found is taken to be in the same city. */
const FRESH = 60_000;

/** The city in which the phone is; undefined when the phone or the gateway can't tell. */
async function findCity(): Promise<CityRecord | undefined> {
  try {
    const {longitude, latitude} = await currentPosition();
    const {code, data} = await PublicApi.getManageMobileAreaFindByLocation({
      location: `${longitude},${latitude}`,
    });
    if (code !== CODE_SUCCESS || !data?.provinceCode) return undefined;
    const {provinceCode, province, cityCode, cityName} = data;
    return {provinceCode, provinceName: province, cityCode, cityName};
  } catch (error) {
    console.log('getLongitudeAndLatitude error', error);
    return undefined;
  }
}

/** The city that the buyer chose last. */
const chosenCity = async () => {
  const city = await getAsyncStorage<CityRecord>(CURRENT_CITY).catch(() => null);
  return city?.provinceCode ? city : undefined;
};

/** The city that the user shops in. Absent until the first look-up has ended. */
export class LocationStore {
  currentCity: CityRecord | undefined = undefined;
  /** Neither the phone nor the buyer has told the city. */
  isGuess = false;

  /** The look-up under way. */
  private search: Promise<void> | undefined;
  /** Where the phone was last, and when that was found out. */
  private found: {city: CityRecord; at: number} | undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'search' | 'found'>(
      this,
      // The same city found again makes no list load anew.
      {rootStore: false, search: false, found: false, currentCity: observableStruct},
      {autoBind: true},
    );
  }

  /**
   * Works the city out from the phone's position; when that fails, the buyer's last choice stands, or else Beijing.
   * Callers at the same time share the answer.
   */
  async getCurrentCity(): Promise<void> {
    if (this.found && Date.now() - this.found.at < FRESH) {
      this.currentCity = this.found.city;
      return undefined;
    }
    const search =
      this.search ??
      findCity().then(async found => {
        const city = found ?? (await chosenCity());
        // A city that the buyer has chosen meanwhile stays.
        if (this.search !== search) return;
        this.search = undefined;
        this.found = found && {city: found, at: Date.now()};
        runInAction(() => {
          this.currentCity = city ?? BEIJING;
          this.isGuess = !city;
        });
      });
    this.search = search;
    return search;
  }

  updateCurrentCity(city: CityRecord) {
    this.search = undefined;
    this.currentCity = city;
    this.isGuess = false;
    setAsyncStorage(CURRENT_CITY, city);
  }

  clearStorageCurrentCity() {
    removeAsyncStorage(CURRENT_CITY);
    this.currentCity = undefined;
    this.isGuess = false;
  }
}
