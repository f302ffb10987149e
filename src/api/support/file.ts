import {post} from '../endpoint';

export const postSupportFileUpload = post('/support/file/upload');
export const postSupportFileUploadBatch = post('/support/file/upload/batch');
export const postSupportFileUploadPrefix = post('/support/file/upload/prefix');
