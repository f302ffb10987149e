import {PublicApi} from '@/api';
import type {Area} from '@/api/types/area';
import type {ApiReply} from '@/services/request';

/** How to ask for the areas of each level, by the code of the area that they lie in. Provinces lie in none: "". */
export type AreaLevels = readonly ((parent: string) => Promise<ApiReply<Area[]>>)[];

const byParent = (ask: AreaLevels[number]): AreaLevels => [ask, ask, ask, ask];

/** Province, city, district and street of an address. */
export const ADDRESS_AREAS = byParent(pcode => PublicApi.getManageAreaByPcode(pcode ? {pcode} : {}));

/** The same levels with the initial of each area, for lists with `letters`. */
export const DELIVERY_AREAS = byParent(pcode => PublicApi.getManageMobileAreaFindByPCode({pcode}));

/** Province, city and district of a member. */
export const MEMBER_AREAS: AreaLevels = [
  () => PublicApi.getMemberAreaProvince(),
  code => PublicApi.getMemberAreaCity({code}),
  code => PublicApi.getMemberAreaDistrict({code}),
];
