import {post} from '../endpoint';

export const postManageMaterialLibraryDel = post('/manage/material/library/del');
export const postManageMaterialLibraryBatchDel = post('/manage/material/library/batchDel');
export const postManageMaterialLibraryAdd = post('/manage/material/library/add');
export const postManageMaterialLibraryPage = post('/manage/material/library/page');
