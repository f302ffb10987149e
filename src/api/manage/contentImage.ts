/*
 * Reads and maintains content images, among them the start and guide pictures.
 */
import {get, type NoArgument, post} from '../endpoint';
import type {StartPictures} from '../types/content';

/**
 * The reply is one StartPictures value, not a list of image records.
 */
export const getManageContentImageStartAndGuide = get<NoArgument, StartPictures>(
  '/manage/contentImage/startAndGuide',
);
export const postManageContentImageUpdate = post('/manage/contentImage/update');
export const postManageContentImageUpdateStatus = post('/manage/contentImage/updateStatus');
export const getManageContentImagePage = get('/manage/contentImage/page');
export const postManageContentImageDelete = post('/manage/contentImage/delete');
export const postManageContentImageAdd = post('/manage/contentImage/add');
/**
 * The path speaks of a use scene and a position, but neither is checked, as the query is a
 * PlainRecord.
 */
export const getManageContentImageFindAllByUseSceneAndPosition = get(
  '/manage/contentImage/findAllByUseSceneAndPosition',
);
export const getManageContentImageGet = get('/manage/contentImage/get');
