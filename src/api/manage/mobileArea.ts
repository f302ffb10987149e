import {get} from '../endpoint';

export const getManageMobileAreaFindByPCode = get('/manage/mobile/area/findByPCode');
export const getManageMobileAreaFindByLocation = get('/manage/mobile/area/findByLocation');
export const getManageMobileAreaFindProCityFirstName = get('/manage/mobile/area/findProCityFirstName');
