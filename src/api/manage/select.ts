import {get} from '../endpoint';

export const getManageSelectGetSelectCnUnit = get('/manage/select/getSelectCNUnit');
export const getManageSelectGetSelectEnUnit = get('/manage/select/getSelectENUnit');
