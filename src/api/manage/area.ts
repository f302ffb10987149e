/*
 * Looks up areas, such as provinces and cities, by GET.
 */
import {get, type NoArgument} from '../endpoint';
import type {Area, ProvinceWithCities} from '../types/area';

/**
 * With pcode optional, the call may be made without any argument.
 */
export const getManageAreaByPcode = get<{pcode?: string}, Area[]>('/manage/area/by/pcode');
export const getManageAreaFindProvinceCity = get<NoArgument, ProvinceWithCities[]>(
  '/manage/area/findProvinceCity',
);
export const getManageAreaAll = get('/manage/area/all');
export const getManageAreaList = get('/manage/area/list');
/**
 * The path writes IP in capitals and the name writes Ip, so the path can't be rebuilt from the
 * name.
 */
export const getManageAreaFindCityByIp = get('/manage/area/findCityByIP');
/**
 * A separate endpoint, not a setting of by/pcode, and its reply is not typed as Area[].
 */
export const getManageAreaByPcodeAll = get('/manage/area/by/pcode/all');
export const getManageAreaFindCityCodeByProvinceCode = get('/manage/area/findCityCodeByProvinceCode');
