import {type Call, kept} from '../route';
import {timeText} from './orders';

type PointsChange = {operation: string; date: string; score: number};
export type PointsAccount = {points: number; changes: PointsChange[]};

/** How a member stands towards the owner of a shop or a channel, his upper member. */
type Standing = {
  status: number;
  /** Why an application was rejected. */
  msg?: string;
  /** What the member has earned there. */
  points: number;
  /** How the points have changed since the gateway runs, the newest first. */
  changes: PointsChange[];
  score: number;
  cashback: number;
  /** The application as it was sent. */
  answers: Record<string, unknown>;
};

export const STANDING = {none: 0, underReview: 1, member: 2, rejected: 3};

const standing = (status: number, more: Partial<Standing> = {}): Standing => ({
  status,
  points: 0,
  changes: [],
  score: 0,
  cashback: 0,
  answers: {},
  ...more,
});

/** 林夏 is a member of the first shop; her applications to the next two wait, and came back. */
const standings = kept(
  () =>
    new Map<string, Standing>([
      ['3001 4001', standing(STANDING.member, {points: 12_680, score: 1860, cashback: 326.5})],
      ['3001 4002', standing(STANDING.underReview)],
      ['3001 4003', standing(STANDING.rejected, {msg: '采购用途不明确，请补充说明'})],
      ['3003 3151', standing(STANDING.member, {points: 3200, score: 5200, cashback: 1208.8})],
    ]),
);

export function standingOf(upperMemberId: number, call: Call): Standing {
  const key = `${call.member?.memberId} ${upperMemberId}`;
  if (!call.member) return standing(STANDING.none);
  if (!standings(call).has(key)) standings(call).set(key, standing(STANDING.none));
  return standings(call).get(key)!;
}

/** The upper members of whom somebody is a member, and how he stands there. */
export const membershipsOf = (call: Call) =>
  [...standings(call)]
    .filter(([key, {status}]) => key.startsWith(`${call.member?.memberId} `) && status === STANDING.member)
    .map(([key, standing]) => ({...standing, upperMemberId: Number(key.split(' ')[1])}));

const DAY = 86_400_000;

/** What has brought points, and cost some, since the member joined; the newest first. */
const CHANGES: [operation: string, score: number][] = [
  ['订单完成，获得积分', 260],
  ['积分兑换商品', -890],
  ['评价商品，获得积分', 20],
  ['订单完成，获得积分', 1180],
  ['积分抵扣货款', -350],
  ['订单完成，获得积分', 96],
  ['评价商品，获得积分', 20],
  ['订单完成，获得积分', 2400],
  ['积分兑换商品', -1290],
  ['生日礼遇', 188],
  ['订单完成，获得积分', 640],
];

/** The records add up to the points that the member has. */
export function pointsHistory({points, changes}: PointsAccount) {
  const earlier = points - changes.reduce((sum, {score}) => sum + score, 0);
  if (!earlier && !changes.length) return [];
  const rest = earlier - CHANGES.reduce((sum, [, score]) => sum + score, 0);
  const old = [...CHANGES, ['历史积分结转', rest] as const].map(([operation, score], index) => ({
    operation,
    date: timeText(Date.now() - (index * 6.3 + 0.4) * DAY),
    score,
  }));
  return [...changes, ...old].map(change => ({...change, type: change.score < 0 ? 1 : 2}));
}

/** Gives points, or takes them for what they buy. */
export function changePoints(account: PointsAccount, operation: string, score: number) {
  account.points += score;
  account.changes.unshift({operation, date: timeText(), score});
}
