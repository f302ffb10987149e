/** @jest-environment node */
import {members} from '../data/members';
import type {MemberCall} from '../route';
import {enterGroup, groupRecord, isSoldInGroups, openGroups} from './groups';

test('a group takes buyers until it is full, each of them once; others begin their own', () => {
  const world = {log() {}};
  const callOf = (index: number) => ({world, member: members[index]}) as unknown as MemberCall;
  const goodsId = 1070;
  expect(isSoldInGroups(goodsId)).toBe(true);
  const [{id, num}] = openGroups(goodsId, callOf(1));
  expect(num).toBe(2);
  enterGroup(goodsId, id, callOf(0));
  expect(() => enterGroup(goodsId, id, callOf(0))).toThrow('已参与');
  expect(groupRecord(id, callOf(0))).toMatchObject({isJoin: true, num: 1, status: 1});
  enterGroup(goodsId, id, callOf(1));
  expect(() => enterGroup(goodsId, id, callOf(2))).toThrow('已满员');
  enterGroup(goodsId, 0, callOf(2));
  expect(openGroups(goodsId, callOf(2)).at(-1)).toMatchObject({num: 2, inviteButton: true});
});
