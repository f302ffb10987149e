/** A province, city, district or street. */
export type Area = {
  code: string;
  name: string;
  /** Initial letter of the name, for lists with a letter index. */
  firstName?: string;
};

export type City = {cityCode: string; cityName: string};

export type ProvinceWithCities = {provinceCode: string; provinceName: string; cityList: City[]};

/** Where a position lies. `province` is the province's name. */
export type LocatedCity = City & {provinceCode: string; province: string};

/** The buyer's current city. Prices, stock and offers can depend on it. */
export type CityFilter = {provinceCode?: string; cityCode?: string};

/** A part of the country that goods are delivered to. */
export type DeliveryArea = {
  provinceCode: string;
  isAllCity?: boolean;
  cityCode?: string;
  isAllRegion?: boolean;
  regionCode?: string;
};
