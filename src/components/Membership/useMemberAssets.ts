import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import {priceFormat, subtractMoney} from '@/services/money';
import {CODE_SUCCESS} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

type Query = {upperMemberId?: Digits; upperRoleId?: Digits; isShop?: boolean};

/** What a balance has left beside what withdrawals have bound. */
export const freeBalance = (account?: {accountBalance?: number; lockBalance?: number} | null) =>
  priceFormat(subtractMoney(account?.accountBalance, account?.lockBalance)) || '0.00';

/** Asked for again when he comes back to the page: he may have spent some of it. */
const FRESH = {refreshOnReturn: true};

/**
 * All that a member has at an upper member. A visitor has nothing, and nothing is asked. Call it inside an observer.
 */
export function useMemberAssets({upperMemberId, upperRoleId, isShop}: Query) {
  const {accountKey, shopAndSite} = useStores().userStore;
  const shopType = String(shopAndSite?.shopType);
  const shopProperty = String(shopAndSite?.property);
  const shopId = shopAndSite?.shopId;

  const level = useLoaded(
    () => {
      if (!accountKey) return undefined;
      const upper = upperMemberId && upperRoleId ? {upperMemberId, upperRoleId} : undefined;
      if (isShop) return upper && PublicApi.getMemberMobileInfoShopLevelRightBasic(upper);
      return PublicApi.getMemberMobileInfoDetailLevelRightBasic({shopType, shopProperty, ...upper});
    },
    [accountKey, isShop, upperMemberId, upperRoleId, shopType, shopProperty],
    FRESH,
  );

  // Only the membership of a shop has the rest.
  const memberId = accountKey && isShop ? upperMemberId : undefined;
  const roleId = accountKey && isShop ? upperRoleId : undefined;
  const coupons = useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getMarketingMobileCouponDetailCount({shopId, memberId, roleId})
        : undefined,
    [shopId, memberId, roleId],
    FRESH,
  );
  const shop = useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getTemplateMobileMemberShopMobileFindByMemberIdAndRoleId({shopId, memberId, roleId})
        : undefined,
    [shopId, memberId, roleId],
  );
  const account = useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getPayMobileAssetAccountGetUserAssetAccount({
            parentMemberId: memberId,
            parentMemberRoleId: roleId,
          })
        : undefined,
    [memberId, roleId],
    FRESH,
  );
  const balanceType = useLoaded(
    () =>
      memberId
        ? // What it says of balances counts, whatever its code.
          PublicApi.getOrderMobileCommonBalanceTypeFind().then(reply => ({...reply, code: CODE_SUCCESS}))
        : undefined,
    [memberId],
  );

  return {
    level,
    shop: shop.data,
    couponCount: coupons.data?.receiveCount ?? 0,
    /** Nothing where the mall keeps no balances. */
    balance: balanceType.data?.status ? freeBalance(account.data) : undefined,
  };
}
