import {PublicApi} from '@/api';
import {useStores} from '@/stores';
import type {ConfirmOrderStore} from '@/stores/confirmOrderStore';
import {getStockStorage} from './deliveryTo';
import {hasDefaultMark} from './hasDefaultMark';
import {CODE_SUCCESS} from './request';
import {useLoaded} from './useLoaded';

type Options = {
  /** Where the buyer last wanted goods delivered comes first, if that address still exists. */
  prefersDeliveryTo?: boolean;
};

/** Takes the member's address into the order, unless the buyer has chosen one meanwhile. */
async function takeAddress(order: ConfirmOrderStore, prefersDeliveryTo: boolean) {
  const held = order.addressInfo;
  const {userStore} = order.rootStore;
  const {accountKey} = userStore;
  const wanted = prefersDeliveryTo ? await getStockStorage().catch(() => null) : null;
  // With paging the gateway leaves out all but the first addresses.
  const reply = await PublicApi.getLogisticsMobileReceiverAddressListDefault(
    prefersDeliveryTo ? undefined : {current: '1', pageSize: '10'},
  );
  if (reply.code === CODE_SUCCESS && order.addressInfo === held && userStore.accountKey === accountKey) {
    const last = wanted?.type === 'address' && reply.data?.find(({id}) => id === wanted.data.id);
    order.setAddressInfo(last || (reply.data?.findLast(hasDefaultMark) ?? null));
  }
  return reply;
}

/** Where the order goes: to an address that the member has, until he chooses another one. */
export function useReceiver({prefersDeliveryTo = false}: Options = {}) {
  const {confirmOrderStore} = useStores();
  const answer = useLoaded(
    () => takeAddress(confirmOrderStore, prefersDeliveryTo),
    [confirmOrderStore, prefersDeliveryTo],
  );
  return {address: confirmOrderStore.addressInfo, answer};
}
