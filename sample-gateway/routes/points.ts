import type {PointsOrderRequest, PointsPayRequest} from '../../src/api/types/order';
import {memberGet, memberPost, page} from '../route';
import {platformAccount, pointsAccountOf, pointsAccounts} from '../state/pointsAccounts';
import {createPointsOrder, payWithPoints} from '../state/pointsOrders';
import {pointsHistory, standingOf} from '../state/standings';
import {createOnce} from './payment';

const PAGE = {current: 'id', pageSize: 'id'} as const;

/** Of the scopes 1 all, 2 gained, 3 used. */
const isWithin = (scope: number, score: number) => scope === 1 || score > 0 === (scope === 2);

export const pointsRoutes = [
  memberGet('/member/mobile/lrc/right/page', PAGE, (paging, call) => page(pointsAccounts(call), paging)),
  memberGet(
    '/member/mobile/lrc/right/detail/page',
    {...PAGE, scope: 'id', validateId: 'id', memberId: 'id'},
    ({scope, memberId, ...paging}, call) =>
      page(
        pointsHistory(pointsAccountOf(memberId, call)).filter(({score}) => isWithin(scope, score)),
        paging,
      ),
  ),
  memberGet('/member/mobile/lrc/right/point/get', {memberId: 'id', roleId: 'id'}, ({memberId}, call) => ({
    platformScore: platformAccount(call).points,
    memberScore: standingOf(memberId, call).points,
  })),
  memberPost(
    '/order/mobile/create/points',
    {vendorMemberId: 'number', vendorRoleId: 'number', product: 'record'},
    createOnce(call => createPointsOrder(call.given as PointsOrderRequest, call)),
  ),
  memberPost(
    '/order/create/buyer/pay',
    {
      ...{orderIds: 'ids', batchNo: 'number', payChannel: 'number', payType: 'number'},
      ...{fundMode: 'number', payPassword: 'text'},
    },
    (_, call) => payWithPoints(call.given as PointsPayRequest, call),
  ),
];
