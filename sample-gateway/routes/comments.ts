import {memberGet, memberPost, page} from '../route';
import {
  commentsReceived,
  commentsWritten,
  linesToComment,
  lineToComment,
  writeComment,
} from '../state/comments';

const PAGE = {current: 'id', pageSize: 'id'} as const;

/** What buyers say of the goods of their orders, and vendors of their buyers. */
export const commentRoutes = [
  memberGet('/member/mobile/comment/wait/page', PAGE, (paging, call) => page(linesToComment(call), paging)),
  memberGet('/member/mobile/comment/complete/page', PAGE, (paging, call) =>
    page(commentsWritten(call), paging),
  ),
  memberGet('/member/mobile/comment/receive/page', PAGE, (paging, call) =>
    page(commentsReceived(call), paging),
  ),
  memberGet('/member/mobile/comment/order/product/get', {id: 'id'}, ({id}, call) => lineToComment(id, call)),
  memberPost(
    '/member/mobile/comment/save',
    {orderProductId: 'number', star: 'number', comment: 'text', pics: 'any'},
    ({orderProductId, pics, ...said}, call) =>
      writeComment(orderProductId, {...said, pics: pics as string[]}, call),
  ),
];
