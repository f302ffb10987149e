import {post} from '../endpoint';

export const postMarketingFeignTaskCallback = post('/marketing/feign/task/callback');
