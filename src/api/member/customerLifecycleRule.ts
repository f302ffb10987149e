import {post} from '../endpoint';

export const postMemberCustomerLifecycleRuleAdd = post('/member/customer/lifecycle/rule/add');
export const postMemberCustomerLifecycleRuleGet = post('/member/customer/lifecycle/rule/get');
