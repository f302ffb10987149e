/*
 * Finds evaluations by GET; activity, member and evaluation are separate path segments, not one
 * camel-case segment.
 */
import {get} from '../endpoint';

export const getManageActivityMemberEvaluationFind = get('/manage/activity/member/evaluation/find');
