/*
 * Declares the endpoints under /template/web/seoWeb: a single read, a paged read and the posts
 * that change entries. Status has its own path beside the general update.
 */
import {get, post} from '../endpoint';

export const getTemplateWebSeoWebGet = get('/template/web/seoWeb/get');
export const getTemplateWebSeoWebPage = get('/template/web/seoWeb/page');
export const postTemplateWebSeoWebAdd = post('/template/web/seoWeb/add');
export const postTemplateWebSeoWebDelete = post('/template/web/seoWeb/delete');
export const postTemplateWebSeoWebUpdate = post('/template/web/seoWeb/update');
export const postTemplateWebSeoWebUpdateStatus = post('/template/web/seoWeb/updateStatus');
