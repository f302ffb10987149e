import {Toast} from '@/components/kit';
import {dispatch} from '@/services/navigation';
import {connectRequest} from '@/services/request';
import {rootStore} from '@/stores';

/** Tells the request layer what it needs of the app; it knows no store, page or toast itself. */
export function connectServices() {
  const {userStore} = rootStore;
  connectRequest({
    shopId: () => userStore.currentSelfMallInfo?.shopRuleDetailId || userStore.shopAndSite?.shopId,
    onLoginEnded() {
      userStore.removeUserInfo({hasRunOut: true});
      dispatch('Login');
    },
    tell: message => Toast.show(message),
  });
}
