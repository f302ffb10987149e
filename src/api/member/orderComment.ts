import {get} from '../endpoint';

export const getMemberOrderCommentBuyerPage = get('/member/orderComment/buyer/page');
export const getMemberOrderCommentOrderTypeList = get('/member/orderComment/orderType/list');
export const getMemberOrderCommentVendorPage = get('/member/orderComment/vendor/page');
