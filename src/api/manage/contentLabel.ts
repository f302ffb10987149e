/*
 * Reads and maintains content labels, with plain records throughout, so a wrong or forgotten field
 * in a body doesn't stop the code from compiling.
 */
import {get, post} from '../endpoint';

export const getManageContentLabelPage = get('/manage/contentLabel/page');
export const getManageContentLabelAll = get('/manage/contentLabel/all');
export const getManageContentLabelHot = get('/manage/contentLabel/hot');
export const getManageContentLabelGet = get('/manage/contentLabel/get');
export const postManageContentLabelUpdate = post('/manage/contentLabel/update');
/**
 * The status is changed through its own path, not through update above.
 */
export const postManageContentLabelUpdateStatus = post('/manage/contentLabel/updateStatus');
export const postManageContentLabelDelete = post('/manage/contentLabel/delete');
export const postManageContentLabelAdd = post('/manage/contentLabel/add');
