import {get} from '../endpoint';

export const getTemplateMobileMemberSelfMobileMemberSelfMain = get(
  '/template/mobile/memberSelfMobile/memberSelfMain',
);
