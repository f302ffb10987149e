import {get} from '../endpoint';
import type {Area, LocatedCity} from '../types/area';

export const getManageMobileAreaFindByPCode = get<{pcode: string}, Area[]>('/manage/mobile/area/findByPCode');
/** A location is "longitude,latitude". */
export const getManageMobileAreaFindByLocation = get<{location: string}, LocatedCity>(
  '/manage/mobile/area/findByLocation',
);
export const getManageMobileAreaFindProCityFirstName = get('/manage/mobile/area/findProCityFirstName');
