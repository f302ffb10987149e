import {type Call, kept} from '../route';

const HOUR = 3_600_000;

type Visit = {id: number; goodsId: number; time: number};

/** Goods that members have looked at on the days before, with the hours that have gone by since. */
const SAMPLES = [
  [1001, 2],
  [1013, 3],
  [1206, 5],
  [1102, 26],
  [1024, 28],
  [1104, 29],
  [1035, 50],
  [1042, 52],
  [1110, 75],
  [1055, 99],
  [1061, 100],
  [1212, 102],
  [1019, 124],
  [1070, 126],
];

/** What each member has looked at, the newest first. */
const visits = kept(() => new Map<number, Visit[]>());

export function visitsOf(call: Call): Visit[] {
  const {memberId} = call.member!;
  const samples = () =>
    SAMPLES.map(([goodsId, hours], index) => ({id: 8800 - index, goodsId, time: Date.now() - hours * HOUR}));
  if (!visits(call).has(memberId)) visits(call).set(memberId, samples());
  return visits(call).get(memberId)!;
}

/** The gateway notes which goods a member opens; the same ones again only with their new time. */
export function noteVisit(goodsId: number, call: Call) {
  if (!call.member) return;
  const others = visitsOf(call).filter(visit => visit.goodsId !== goodsId);
  const id = Math.max(8800, ...others.map(visit => visit.id)) + 1;
  visits(call).set(call.member.memberId, [{id, goodsId, time: Date.now()}, ...others]);
}

export function forgetVisits(ids: number[], call: Call) {
  const left = visitsOf(call).filter(({id}) => !ids.includes(id));
  visits(call).set(call.member!.memberId, left);
}
