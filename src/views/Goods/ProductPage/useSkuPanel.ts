import {useState} from 'react';
import {dispatch} from '@/services/navigation';
import {useStores} from '@/stores';

/**
 * The panel in which the buyer chooses SKU and quantity. It opens for a purpose, and to members only: others are led to
 * the login and come back to the page.
 */
export function useSkuPanel<Purpose extends string>(first: Purpose) {
  const {userStore} = useStores();
  const [purpose, setPurpose] = useState(first);
  const [isOpen, setIsOpen] = useState(false);
  return {
    purpose,
    visible: isOpen,
    onClose: () => setIsOpen(false),
    open(next: Purpose) {
      setIsOpen(Boolean(userStore.userInfo));
      if (userStore.userInfo) setPurpose(next);
      else dispatch('Login');
    },
    /** The login may have run out while the panel was open. */
    isMember(): boolean {
      if (userStore.userInfo) return true;
      setIsOpen(false);
      dispatch('Login');
      return false;
    },
  };
}
