/*
 * Reads and maintains the columns that news is sorted into. The list of all columns is typed as
 * NewsColumn[], and the other calls work on plain records.
 */
import {get, type NoArgument, post} from '../endpoint';
import type {NewsColumn} from '../types/content';

export const getManageContentColumnAll = get<NoArgument, NewsColumn[]>('/manage/contentColumn/all');
export const postManageContentColumnUpdate = post('/manage/contentColumn/update');
export const postManageContentColumnUpdateStatus = post('/manage/contentColumn/updateStatus');
export const getManageContentColumnPage = get('/manage/contentColumn/page');
export const postManageContentColumnDelete = post('/manage/contentColumn/delete');
/**
 * Unlike the plain all, this one accepts a query, and its reply has to be narrowed before use as
 * NewsColumn[].
 */
export const getManageContentColumnAllByMarket = get('/manage/contentColumn/allByMarket');
export const postManageContentColumnAdd = post('/manage/contentColumn/add');
export const getManageContentColumnHot = get('/manage/contentColumn/hot');
export const getManageContentColumnGet = get('/manage/contentColumn/get');
