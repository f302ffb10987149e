/*
 * Adds a logistics company through the feign path, with an untyped JSON body.
 */
import {post} from '../endpoint';

export const postLogisticsCompanyFeignAdd = post('/logistics/company/feign/add');
