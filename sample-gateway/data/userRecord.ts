import type {Member} from './members';

/** What a login answers, and what the app then keeps as its user. */
export function userRecord({password, isLocked, ...member}: Member, token: string) {
  return {...member, token, logo: `/pictures/logo/${member.name.slice(0, 1)}.svg`, countryCode: '+86'};
}
