import {get} from '../endpoint';

export const getTemplateMobileActivityPageGet = get('/template/mobile/activityPage/get');
