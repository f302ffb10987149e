/*
 * Declares the read that fetches one ActivityPage by its required id.
 */
import {get} from '../endpoint';
import type {Digits} from '../types/common';
import type {ActivityPage} from '../types/mall';

export const getTemplateMobileActivityPageGet = get<{id: Digits}, ActivityPage>(
  '/template/mobile/activityPage/get',
);
