import {get, post} from '../endpoint';

export const getManageUnitDeleteUnit = get('/manage/unit/deleteUnit');
export const getManageUnitUpdateUnitStatus = get('/manage/unit/updateUnitStatus');
export const getManageUnitGetUnit = get('/manage/unit/getUnit');
export const getManageUnitGetUnitList = get('/manage/unit/getUnitList');
export const postManageUnitSaveOrUpdateUnit = post('/manage/unit/saveOrUpdateUnit');
