import {PublicApi} from '@/api';
import type {MemberType, RegisterRequest} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {getAsyncStorage, REGISTER_DATA, setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';

/** The member type that was chosen. */
export const BUSINESS_TYPES = 'businessTypes';
/** The member type whose role is to be chosen. */
export const ROLE_LIST = 'roleList';
/** Type and role of the new account. */
export const IDS = 'ids';

/** What the first step asks for. */
export type RegisterData = Pick<RegisterRequest, 'phone' | 'smsCode' | 'password' | 'email' | 'countryCode'>;
export type ChosenRole = Pick<RegisterRequest, 'memberType' | 'memberRoleId'>;

/** Sends the registration, with what was entered on the first step. */
export async function register(role: ChosenRole, detail: RegisterRequest['detail'] = {}) {
  const entered = await getAsyncStorage<RegisterData>(REGISTER_DATA);
  return PublicApi.postMemberMobileRegister({...entered!, ...role, registerSource: 3, detail});
}

/** Whether the visitor still waits for the next step: a registration must not go out behind his back. */
type IsWaiting = () => boolean;

/** Registers for a role that asks for nothing more. Says whether the gateway has taken it. */
async function onSubmit(role: ChosenRole, isWaiting: IsWaiting): Promise<boolean> {
  const reply = await register(role);
  if (isRefused(reply)) Toast.show(reply.message || formatMessage({id: 'common.saveRefused'}));
  // The last page would have told it.
  else if (!isWaiting()) Toast.show(reply.message || formatMessage({id: 'common.saved'}));
  return !isRefused(reply);
}

const isRefused = (reply: ApiReply) => reply.code !== CODE_SUCCESS;

/** A role without a form is registered at once. */
async function afterRole(role: ChosenRole, isWaiting: IsWaiting) {
  const form = await PublicApi.getMemberMobileRegisterDetail({roleId: role.memberRoleId});
  if (isRefused(form)) return '';
  if (!form.data?.length) return isWaiting() && (await onSubmit(role, isWaiting)) ? 'Complete' : '';
  await setAsyncStorage(IDS, role);
  return 'Store';
}

async function afterType({memberType, memberRoleVOList}: MemberType, isWaiting: IsWaiting) {
  if (memberRoleVOList?.length === 1)
    return afterRole({memberType, memberRoleId: memberRoleVOList[0].memberRoleId}, isWaiting);
  await setAsyncStorage(ROLE_LIST, {memberType, memberRoleVOList});
  return 'Business';
}

/**
 * The page that follows a step: 1 the entries of `Register`, 2 the member type, 3 the role. Steps that leave no choice
 * are skipped. Without an answer the visitor stays where he is; he has been told why.
 */
export async function JumpLike(step: 1 | 2 | 3, isWaiting: IsWaiting = () => true) {
  const types = await PublicApi.getMemberMobileRegisterType();
  if (isRefused(types)) return '';
  if (step === 1) return types.data?.length === 1 ? afterType(types.data[0], isWaiting) : 'Identity';
  if (step === 2) return afterType((await getAsyncStorage<MemberType>(BUSINESS_TYPES))!, isWaiting);
  return afterRole((await getAsyncStorage<ChosenRole>(IDS))!, isWaiting);
}
