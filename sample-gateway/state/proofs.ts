import {kept, type MemberCall, Refusal} from '../route';

/** What a member may change once he has proved who he is. */
export type Change = 'psw' | 'email' | 'phone' | 'pay';

const proofs = kept(() => new Map<number, Set<Change>>());

export const prove = (changes: Change[], call: MemberCall) =>
  void proofs(call).set(call.member.memberId, new Set(changes));

export function checkProof(change: Change, call: MemberCall) {
  if (!proofs(call).get(call.member.memberId)?.has(change)) throw new Refusal('请先验证身份');
}

/** A change that is made ends the proof. */
export const endProof = (call: MemberCall) => void proofs(call).delete(call.member.memberId);
