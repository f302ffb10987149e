import {useState} from 'react';
import {dispatch} from '@/services/navigation';
import {useUnlessClosed} from '@/services/useUnlessClosed';
import {useStores} from '@/stores';

/**
 * The panel in which the buyer chooses SKU and quantity. It opens for a purpose, and to members only: others are led to
 * the login and come back to the page. It stays open beneath the checkout, until an order has the goods.
 */
export function useSkuPanel<Purpose extends string>(first: Purpose) {
  const {userStore, confirmOrderStore} = useStores();
  const {ordersMade} = confirmOrderStore;
  const [purpose, setPurpose] = useState(first);
  /** So many orders there were when it opened. */
  const [openedAt, setOpenedAt] = useState<number>();
  const close = () => setOpenedAt(undefined);
  const visible = openedAt === ordersMade;
  const unlessClosed = useUnlessClosed(visible);
  return {
    purpose,
    visible,
    unlessClosed,
    onClose: close,
    open(next: Purpose) {
      setOpenedAt(userStore.userInfo ? ordersMade : undefined);
      if (userStore.userInfo) setPurpose(next);
      else dispatch('Login');
    },
    /** The login may have run out while the panel was open. */
    isMember(): boolean {
      if (userStore.userInfo) return true;
      close();
      dispatch('Login');
      return false;
    },
  };
}
