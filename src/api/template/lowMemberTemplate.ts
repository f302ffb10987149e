/*
 * Declares the read and write endpoints under /template/low/memberTemplate. Reading is split into
 * a page, a detail and a separate content detail.
 */
import {get, post} from '../endpoint';

export const getTemplateLowMemberTemplateContentDetail = get('/template/low/memberTemplate/contentDetail');
export const getTemplateLowMemberTemplateDetail = get('/template/low/memberTemplate/detail');
export const getTemplateLowMemberTemplatePage = get('/template/low/memberTemplate/page');
export const postTemplateLowMemberTemplateAdd = post('/template/low/memberTemplate/add');
export const postTemplateLowMemberTemplateDelete = post('/template/low/memberTemplate/delete');
export const postTemplateLowMemberTemplateUpdate = post('/template/low/memberTemplate/update');
/**
 * Has a path of its own beside update, so a status change doesn't go through the general update.
 */
export const postTemplateLowMemberTemplateUpdateStatus = post('/template/low/memberTemplate/updateStatus');
