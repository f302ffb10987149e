import {get} from '../endpoint';

export const getManageAreaByPcode = get('/manage/area/by/pcode');
export const getManageAreaFindProvinceCity = get('/manage/area/findProvinceCity');
export const getManageAreaAll = get('/manage/area/all');
export const getManageAreaList = get('/manage/area/list');
export const getManageAreaFindCityByIp = get('/manage/area/findCityByIP');
export const getManageAreaByPcodeAll = get('/manage/area/by/pcode/all');
export const getManageAreaFindCityCodeByProvinceCode = get('/manage/area/findCityCodeByProvinceCode');
