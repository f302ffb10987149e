import {get, post} from '../endpoint';

export const getMemberScoringIndicatorPage = get('/member/scoring/indicator/page');
export const getMemberScoringIndicatorToAssignedPage = get('/member/scoring/indicator/toAssignedPage');
export const getMemberScoringTemplateDetail = get('/member/scoring/template/detail');
export const getMemberScoringTemplatePage = get('/member/scoring/template/page');
export const getMemberScoringTemplateTypeList = get('/member/scoring/template/typeList');
export const postMemberScoringIndicatorSubmit = post('/member/scoring/indicator/submit');
export const postMemberScoringTemplateAdd = post('/member/scoring/template/add');
export const postMemberScoringTemplateDelete = post('/member/scoring/template/delete');
export const postMemberScoringTemplateStartOrStop = post('/member/scoring/template/startOrStop');
export const postMemberScoringTemplateUpdate = post('/member/scoring/template/update');
