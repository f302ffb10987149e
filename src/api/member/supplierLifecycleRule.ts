/*
 * Binds the lifecycle rule's add and get paths, both through post.
 */
import {post} from '../endpoint';

export const postMemberSupplierLifecycleRuleAdd = post('/member/supplier/lifecycle/rule/add');
export const postMemberSupplierLifecycleRuleGet = post('/member/supplier/lifecycle/rule/get');
