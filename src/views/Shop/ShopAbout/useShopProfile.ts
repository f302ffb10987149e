import type {ShopProfile} from '@/api/types/mall';
import {useShopOfOwner} from '@/components/Membership';
import {useStores} from '@/stores';
import {LAYOUT_TYPE, type SellerLayout} from '@/stores/shopTypes';

/**
 * Everything about the shop or mall of a profile. A shop of which only the owner is given gets the rest from the
 * gateway; a self-operated mall goes by the name and the logo of its merchant. Call it inside an observer.
 */
export function useShopProfile(given: ShopProfile | undefined, type: SellerLayout) {
  const {currentSelfMallInfo: merchant} = useStores().userStore;
  const isOwn = type === LAYOUT_TYPE.own;
  const isThin = type === LAYOUT_TYPE.shop && Boolean(given?.memberId) && !given?.id;
  const missing = useShopOfOwner(isThin ? given! : {});
  const ownRecord = isOwn &&
    merchant && {
      memberId: merchant.memberId,
      roleId: merchant.memberRoleId!,
      ...given,
      name: merchant.name,
      logo: merchant.logoUrl,
    };
  const profile: ShopProfile | undefined = ownRecord || (given && {...given, ...missing.data});
  return {profile, missing: isThin ? missing : undefined};
}
