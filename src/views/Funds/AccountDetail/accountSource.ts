import {PublicApi} from '@/api';
import type {AssetAccount, EAccount} from '@/api/types/account';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {Given} from '@/services/route';
import type {RootStore} from '@/stores/rootStore';
import type {FundsParams} from '../routes';

export type ShownAccount = AssetAccount & Partial<EAccount>;

type Malls = Pick<RootStore['userStore'], 'shopAndSite' | 'currentSelfMallInfo'>;

const ALL = {current: 1, pageSize: 1000};

/** The list of accounts is the only call that tells of any account by its id. */
async function fromList(account: AssetAccount): Promise<ApiReply<AssetAccount>> {
  const reply = await PublicApi.getPayMobileAssetAccountGetAssetAccountList(ALL);
  const found = reply.data?.data?.find(({id}) => id === account.id);
  return {...reply, data: reply.code === CODE_SUCCESS ? (found ?? account) : account};
}

/** Asks for the account that the page was opened for, else for the one that belongs to the current mall. */
export function askAccount(
  {account, bizUserId, upperMemberId, upperRoleId}: Given<FundsParams['AccountDetail']>,
  {shopAndSite, currentSelfMallInfo}: Malls,
): Promise<ApiReply<ShownAccount>> {
  if (bizUserId) return PublicApi.getPayMobileEAccountAllInPayGetAccountDetail();
  if (account) return fromList(account);
  const parent = {
    parentMemberId: upperMemberId || currentSelfMallInfo?.memberId,
    parentMemberRoleId: upperRoleId || currentSelfMallInfo?.memberRoleId,
  };
  const isWithMember = shopAndSite?.self === 1 || (upperMemberId && upperRoleId);
  return isWithMember && parent.parentMemberId
    ? PublicApi.getPayMobileAssetAccountGetUserAssetAccount(parent)
    : PublicApi.getPayMobileAssetAccountGetPlatFormAssetAccount(parent);
}
