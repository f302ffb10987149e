import {get} from '../endpoint';

export const getMemberMobileLrcRightPage = get('/member/mobile/lrc/right/page');
export const getMemberMobileLrcRightDetailPage = get('/member/mobile/lrc/right/detail/page');
export const getMemberMobileLrcRightShopDetailPage = get('/member/mobile/lrc/right/shop/detail/page');
export const getMemberMobileLrcRightPointGet = get('/member/mobile/lrc/right/point/get');
