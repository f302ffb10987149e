/*
 * Reads, maintains and collects news. Three reads are typed with NewsRecord, two of them as a Page
 * and one as an array; the other calls give plain records, which a caller must narrow. Many paths
 * differ by one word, so the compiler won't notice a mix-up among the untyped ones.
 */
import {get, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {NewsRecord} from '../types/content';

/**
 * Without columnId the query holds just the paging fields.
 */
export const getManageContentInformationPage = get<Paging & {columnId?: Digits}, Page<NewsRecord>>(
  '/manage/contentInformation/page',
);
/**
 * The idInList is required, so a caller without ids still has to pass an array. It goes into the
 * query as an array; writing it out as text is left to the request layer.
 */
export const getManageContentInformationListAdorn = get<
  Paging & {idInList: number[]; shopId?: Digits},
  Page<NewsRecord>
>('/manage/contentInformation/listAdorn');
/**
 * The query has no paging fields and the reply is no Page, so a caller can't ask for a part of the
 * records through this type.
 */
export const getManageContentInformationFindAllByRecommendLabel = get<{recommendLabel: Digits}, NewsRecord[]>(
  '/manage/contentInformation/findAllByRecommendLabel',
);
export const postManageContentInformationUpdateStatus = post('/manage/contentInformation/updateStatus');
export const postManageContentInformationUpdate = post('/manage/contentInformation/update');
export const postManageContentInformationDelete = post('/manage/contentInformation/delete');
export const getManageContentInformationRelated = get('/manage/contentInformation/related');
export const postManageContentInformationBatch = post('/manage/contentInformation/batch');
export const getManageContentInformationSearch = get('/manage/contentInformation/search');
/**
 * Collecting is a POST and collectList a GET, so by default they differ in ctlType, message
 * against none.
 */
export const postManageContentInformationCollect = post('/manage/contentInformation/collect');
export const getManageContentInformationCollectList = get('/manage/contentInformation/collectList');
export const postManageContentInformationAdd = post('/manage/contentInformation/add');
export const getManageContentInformationMaximumCollect = get('/manage/contentInformation/maximumCollect');
export const getManageContentInformationMaximumRead = get('/manage/contentInformation/maximumRead');
export const getManageContentInformationLatest = get('/manage/contentInformation/latest');
export const getManageContentInformationFindById = get('/manage/contentInformation/findById');
/**
 * This and pageByIdIn are separate endpoints; their types don't show a difference in the shape of
 * the reply.
 */
export const getManageContentInformationFindByIdIn = get('/manage/contentInformation/findByIdIn');
/**
 * The counterpart of pageByIdIn: Not in the middle of the name is the sole difference between the
 * two.
 */
export const getManageContentInformationPageByIdNotIn = get('/manage/contentInformation/pageByIdNotIn');
export const getManageContentInformationFindAllByCategory = get(
  '/manage/contentInformation/findAllByCategory',
);
export const getManageContentInformationPageByIdIn = get('/manage/contentInformation/pageByIdIn');
export const getManageContentInformationPageByColumnLabel = get(
  '/manage/contentInformation/pageByColumnLabel',
);
export const getManageContentInformationGet = get('/manage/contentInformation/get');
/**
 * Information stands twice because the last path segment, informationColumn, begins with it as
 * well.
 */
export const getManageContentInformationInformationColumn = get(
  '/manage/contentInformation/informationColumn',
);
