/*
 * Binds the base process calls; saving, deleting and the member lookup alike go through post.
 */
import {post} from '../endpoint';

export const postProductFeignProcessSaveBaseProcess = post('/product/feign/process/saveBaseProcess');
export const postProductFeignProcessDeleteBaseProcess = post('/product/feign/process/deleteBaseProcess');
export const postProductFeignProcessGetMemberProcess = post('/product/feign/process/getMemberProcess');
