/*
 * Binds the supplier scoring paths for two subjects, indicators and templates. Templates have the
 * fuller set, with add, update, delete and a switch, while indicators have two pages and a submit.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierScoringIndicatorPage = get('/member/supplier/scoring/indicator/page');
export const getMemberSupplierScoringIndicatorToAssignedPage = get(
  '/member/supplier/scoring/indicator/toAssignedPage',
);
export const getMemberSupplierScoringTemplateDetail = get('/member/supplier/scoring/template/detail');
export const getMemberSupplierScoringTemplatePage = get('/member/supplier/scoring/template/page');
export const getMemberSupplierScoringTemplateTypeList = get('/member/supplier/scoring/template/typeList');
export const postMemberSupplierScoringIndicatorSubmit = post('/member/supplier/scoring/indicator/submit');
export const postMemberSupplierScoringTemplateAdd = post('/member/supplier/scoring/template/add');
export const postMemberSupplierScoringTemplateDelete = post('/member/supplier/scoring/template/delete');
/**
 * One endpoint covers both starting and stopping, so the direction isn't in the path and can't be
 * read from the constant's name.
 */
export const postMemberSupplierScoringTemplateStartOrStop = post(
  '/member/supplier/scoring/template/startOrStop',
);
export const postMemberSupplierScoringTemplateUpdate = post('/member/supplier/scoring/template/update');
