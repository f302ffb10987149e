import {get, post} from '../endpoint';

export const getManageMemberLabelAll = get('/manage/member/label/all');
export const getManageMemberLabelPage = get('/manage/member/label/page');
export const getManageMemberLabelGet = get('/manage/member/label/get');
export const getManageMemberLabelHot = get('/manage/member/label/hot');
export const postManageMemberLabelUpdate = post('/manage/member/label/update');
export const postManageMemberLabelUpdateStatus = post('/manage/member/label/updateStatus');
export const postManageMemberLabelDelete = post('/manage/member/label/delete');
export const postManageMemberLabelAdd = post('/manage/member/label/add');
