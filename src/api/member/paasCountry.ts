import {post} from '../endpoint';

export const postPaasCountryAreaAdd = post('/paas/country/area/add');
export const postPaasCountryCodeDelete = post('/paas/country/code/delete');
export const postPaasCountryCodeUpdateInsert = post('/paas/country/code/update/insert');
