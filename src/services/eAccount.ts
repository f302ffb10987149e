import type {EAccountMemberInfo} from '@/api/types/account';
import type {LoginResult} from '@/api/types/member';
import type {StackEntry} from './useStackReset';

/** The pages on which an enterprise opens its e-account, by the step that its record names. */
export const ENTERPRISE_EACCOUNT_STEPS = [
  'EnterpriseAuth',
  'ImageAcquisition',
  'EnterpBindphone',
  'EnterBindbankCard',
] as const;

/** Enterprises and persons open their e-accounts in ways of their own. */
export const isEnterprise = (user: Pick<LoginResult, 'memberType'>) => [1, 3].includes(user.memberType);

/** Where a member's e-account goes on: at the next step of its opening, or at the account itself. */
export function eAccountPage(
  {bizUserId, step, isSubmit, phone}: Partial<EAccountMemberInfo>,
  isOfEnterprise: boolean,
): StackEntry {
  if (isOfEnterprise ? step === ENTERPRISE_EACCOUNT_STEPS.length : isSubmit === 1) {
    return {name: 'AccountDetail', params: {upperMemberId: '', upperRoleId: '', bizUserId}};
  }
  if (!isOfEnterprise) return {name: 'UniversalAuthentication', params: {phone}};
  // A step that the app doesn't know: what is on record shows how far the opening has come.
  return {name: ENTERPRISE_EACCOUNT_STEPS[step ?? 0] ?? 'AccountInfo'};
}
