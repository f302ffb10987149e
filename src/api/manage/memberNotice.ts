import {get, post} from '../endpoint';

export const getManageMemberNoticePage = get('/manage/member/notice/page');
export const getManageMemberNoticeGet = get('/manage/member/notice/get');
export const getManageMemberNoticeFindByColumnTypeMemberInfo = get(
  '/manage/member/notice/findByColumnTypeMemberInfo',
);
export const getManageMemberNoticeFindAllByColumnType = get('/manage/member/notice/findAllByColumnType');
export const getManageMemberNoticeFindNewestNotice = get('/manage/member/notice/findNewestNotice');
export const postManageMemberNoticeUpdateStatus = post('/manage/member/notice/updateStatus');
export const postManageMemberNoticeUpdate = post('/manage/member/notice/update');
export const postManageMemberNoticeDelete = post('/manage/member/notice/delete');
export const postManageMemberNoticeAdd = post('/manage/member/notice/add');
