import type {Mall} from '@/api/types/mall';
import {useAnywhereNavigation} from '@/services/navigation';
import {usePushTag} from '@/services/usePushTag';
import {useStores} from '@/stores';
import {SHOP_TYPE_ENTERPRISE} from '@/stores/shopTypes';
import {currentMallOf} from '../malls';

/** Takes the buyer into a mall, over whatever lies between: the choice of a merchant, or a new login. */
export function useEnterMall() {
  const {userStore, templateStore} = useStores();
  const navigation = useAnywhereNavigation();
  const {removeTagByPushId} = usePushTag();

  async function enterEnterprise(mall: Mall) {
    const merchants = mall.selfBusinessShopListRespVOS ?? [];
    if (mall.self && merchants.length !== 1) {
      navigation.push('ShopAndSiteList', {siteInfo: currentMallOf(mall)});
      return;
    }
    if (mall.self) templateStore.resetSelfMallDesignConfig();
    await userStore.setShopAndSite(currentMallOf(mall), mall.self ? merchants[0] : null);
    navigation.navigate('BottomNavigation', {screen: 'Home'});
  }

  /** Prices and goods of a channel depend on who is buying, so each one is entered with a login of its own. */
  async function enterChannel(mall: Mall) {
    await userStore.setShopAndSite(currentMallOf(mall), null);
    const {memberRoleId: roleId, memberId, userId} = userStore.userInfo ?? {};
    if (roleId && memberId && userId) {
      // The buyer has chosen to leave; a phone that stays bound for a while is the lesser harm.
      await removeTagByPushId({roleId, memberId, userId}).catch(error => console.warn(error));
    }
    await userStore.removeUserInfo();
    // Chosen from within the app, the mall's home is what the buyer finds behind the login.
    const isInApp = navigation.getState().routes.some(({name}) => name === 'BottomNavigation');
    if (isInApp) navigation.navigate('BottomNavigation', {screen: 'Home'});
    navigation.navigate('Login');
  }

  return (mall: Mall) => (mall.type === SHOP_TYPE_ENTERPRISE ? enterEnterprise(mall) : enterChannel(mall));
}
