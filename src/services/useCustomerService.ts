import {Toast} from '@/components/kit';
import {CUSTOMER_SERVICE_KEY, QIYU_H5_URL} from '@/settings';
import {useStores} from '@/stores';
import {usePageNavigation} from './navigation';
import {queryString} from './request';
import {formatMessage} from './text';

/** The customer-service page for this buyer and mall. Without an account key there is none, and the buyer is told. */
export function useCustomerService() {
  const {userStore} = useStores();
  const navigation = usePageNavigation();

  function address() {
    if (!CUSTOMER_SERVICE_KEY) return undefined;
    const {userInfo, shopAndSite, currentSelfMallInfo} = userStore;
    const query = queryString({
      appKey: CUSTOMER_SERVICE_KEY,
      uid: userInfo?.memberId,
      shopId: currentSelfMallInfo?.memberId ?? shopAndSite?.shopId,
      name: userInfo?.name,
      mobile: userInfo?.phone,
      email: userInfo?.mail,
      account: userInfo?.account,
    });
    return `${QIYU_H5_URL}?${query}`;
  }

  function routerToCustomerService() {
    const url = address();
    if (url) navigation.navigate('WebViewInfo', {url, hasLeft: true});
    else Toast.show(formatMessage({id: 'other.online.service.closed'}));
  }

  return {qiyuUrlQuery: address(), routerToCustomerService};
}
