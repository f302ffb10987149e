import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {usePageNavigation} from '@/services/navigation';
import {fnGetCheckPar, pickOrderLines} from '@/services/order/shops';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {useList} from './ListContext';

const MOST_LINES = 99;

/** Has the gateway check the ticked lines, and goes on to checkout. They wait there already, at their newest prices. */
export function useCheckout() {
  const list = useList();
  const navigation = usePageNavigation();
  const {userStore} = useStores();

  async function check() {
    list.endTyping();
    const {allType, allNumber} = list.totals;
    if (!allNumber || allType > MOST_LINES) {
      Toast.show(formatMessage({id: allNumber ? 'payOrder.max-limie' : 'payOrder.select-number'}));
      return undefined;
    }
    // A line that is sold out or cut down has lost its tick meanwhile: then the buyer looks again.
    if (!(await list.havePrices()) || list.totals.allType !== allType) return undefined;
    const vendors = fnGetCheckPar(pickOrderLines(list.shops));
    return PublicApi.postOrderMobileCreateCheck({shopId: userStore.shopAndSite?.shopId, vendors});
  }

  return useSave(() => LoadingOverlay.during(check()), {
    looksUp: true,
    next: () => navigation.navigate('ConfirmOrder'),
  });
}
