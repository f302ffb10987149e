import {get, post} from '../endpoint';

export const getManageSecretKeyGetSecretKey = get('/manage/secret/key/getSecretKey');
export const postManageSecretKeyCheckPassword = post('/manage/secret/key/checkPassword');
