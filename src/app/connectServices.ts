import {Toast} from '@/components/kit';
import {dispatch, navigationRef} from '@/services/navigation';
import {connectRequest} from '@/services/request';
import {rootStore} from '@/stores';

/** Tells the request layer what it needs of the app; it knows no store, page or toast itself. */
export function connectServices() {
  const {userStore} = rootStore;
  connectRequest({
    shopId: () => userStore.currentSelfMallInfo?.shopRuleDetailId || userStore.shopAndSite?.shopId,
    onLoginEnded() {
      const openPages = navigationRef.getRootState()?.routes.map(({key}) => key);
      userStore.removeUserInfo({hasRunOut: true, openPages});
      dispatch('Login');
    },
    tell: message => Toast.show(message),
    place: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined),
  });
}
