import {activityGoods, activityIds} from '../data/activities';
import {type Call, kept, type MemberCall, Refusal} from '../route';

const HOUR = 3_600_000;

/** So many buyers make a group. */
export const GROUP_SIZE = 3;

/** Buyers who want the same goods together. */
type Group = {
  id: number;
  goodsId: number;
  /** Who began it first. */
  members: {memberId: number; name: string}[];
  endTime: number;
};

const BUYERS = ['王建国', '李想', '杭州拾光咖啡馆', '赵敏', '苏州木棉花艺'];

const goodsInGroups = () =>
  (activityGoods(activityIds('groupPurchase', 9)) as {productId: number}[]).map(({productId}) => productId);

export const isSoldInGroups = (goodsId: number) => goodsInGroups().includes(goodsId);

/** Each goods has groups that end soon, today and tomorrow; 林夏 is in the last one. */
const groups = kept(() =>
  goodsInGroups().flatMap((goodsId, index): Group[] =>
    [0.4, 5, 26].map((hours, place) => ({
      id: 8501 + index * 3 + place,
      goodsId,
      members: [
        {memberId: 5000 + index + place, name: BUYERS[(index + place) % BUYERS.length]},
        ...(place === 2 ? [{memberId: 3001, name: '林夏'}] : []),
      ],
      endTime: Date.now() + hours * HOUR,
    })),
  ),
);

const missing = ({members}: Group) => Math.max(0, GROUP_SIZE - members.length);
const isOpen = (group: Group) => missing(group) > 0 && group.endTime > Date.now();
const includesCaller = ({members}: Group, call: Call) =>
  members.some(({memberId}) => memberId === call.member?.memberId);

export const openGroups = (goodsId: number, call: Call) =>
  groups(call)
    .filter(group => group.goodsId === goodsId && isOpen(group))
    .map(group => ({
      id: group.id,
      memberName: group.members[0].name,
      logo: '',
      num: missing(group),
      endTime: group.endTime,
      inviteButton: includesCaller(group, call),
    }));

/** Takes the buyer into a group, or without one begins his own; gives its id. One that is full or over refuses him. */
export function enterGroup(goodsId: number, groupId: number, {member, ...call}: MemberCall): number {
  const buyer = {memberId: member.memberId, name: member.name};
  const all = groups(call);
  if (!groupId) {
    const id = Math.max(...all.map(({id}) => id)) + 1;
    all.push({id, goodsId, members: [buyer], endTime: Date.now() + 24 * HOUR});
    return id;
  }
  const group = all.find(({id}) => id === groupId);
  if (!group || group.goodsId !== goodsId || !isOpen(group)) throw new Refusal('该拼团已满员或已结束');
  if (group.members.some(({memberId}) => memberId === buyer.memberId)) throw new Refusal('您已参与该拼团');
  group.members.push(buyer);
  return group.id;
}

export function groupRecord(id: number, call: Call) {
  const group = groups(call).find(group => group.id === id);
  return (
    group && {
      isJoin: includesCaller(group, call),
      endTime: group.endTime,
      num: missing(group),
      status: isOpen(group) ? 1 : 2,
      assembleNum: GROUP_SIZE,
      itemList: group.members.map(() => ({logo: ''})),
    }
  );
}
