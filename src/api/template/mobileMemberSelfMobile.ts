/*
 * Declares one read answering a MallOwner. Its query fields are all optional, so the type accepts
 * an empty object.
 */
import {get} from '../endpoint';
import type {Digits} from '../types/common';
import type {MallOwner} from '../types/mall';

export const getTemplateMobileMemberSelfMobileMemberSelfMain = get<
  {siteId?: Digits; shopId?: Digits; memberId?: Digits},
  MallOwner
>('/template/mobile/memberSelfMobile/memberSelfMain');
