import {owners} from '../data/owners';
import {shops} from '../data/shops';
import {kept, type MemberCall} from '../route';
import {membershipsOf, type PointsAccount, standingOf} from './standings';

const OPERATOR = {memberId: 1, memberName: '维洛平台'};

/** What members may spend with every vendor. */
const platformPoints = kept(() => new Map<number, PointsAccount>());

export function platformAccount(call: MemberCall): PointsAccount {
  const {memberId} = call.member;
  const account = platformPoints(call).get(memberId) ?? {points: 36_800, changes: []};
  platformPoints(call).set(memberId, account);
  return account;
}

/** The account that the operator of the malls keeps, or one of the vendors. */
export const pointsAccountOf = (memberId: number, call: MemberCall): PointsAccount =>
  memberId === OPERATOR.memberId ? platformAccount(call) : standingOf(memberId, call);

export const pointsAccounts = (call: MemberCall) => [
  {...OPERATOR, validateId: OPERATOR.memberId, score: platformAccount(call).points},
  ...membershipsOf(call).map(({upperMemberId, points}) => ({
    memberId: upperMemberId,
    validateId: upperMemberId,
    memberName: [...shops, ...owners].find(({memberId}) => memberId === upperMemberId)?.memberName,
    score: points,
  })),
];
