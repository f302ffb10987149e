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
  /** The address that was agreed on with the vendor, which comes first in the same way. */
  agreedId?: number;
};

async function lastDeliveryTo() {
  const last = await getStockStorage().catch(() => null);
  return last?.type === 'address' ? last.data.id : undefined;
}

/** Takes the member's address into the order, unless the buyer has chosen one meanwhile. */
async function takeAddress(order: ConfirmOrderStore, {prefersDeliveryTo, agreedId}: Options) {
  const held = order.addressInfo;
  const {userStore} = order.rootStore;
  const {accountKey} = userStore;
  const wantedId = prefersDeliveryTo ? await lastDeliveryTo() : agreedId;
  // With paging the gateway leaves out all but the first addresses.
  const reply = await PublicApi.getLogisticsMobileReceiverAddressListDefault(
    prefersDeliveryTo || agreedId ? undefined : {current: '1', pageSize: '10'},
  );
  if (reply.code === CODE_SUCCESS && order.addressInfo === held && userStore.accountKey === accountKey) {
    const wanted = wantedId && reply.data?.find(({id}) => id === wantedId);
    order.setAddressInfo(wanted || (reply.data?.findLast(hasDefaultMark) ?? null));
  }
  return reply;
}

/** Where the order goes: to an address that the member has, until he chooses another one. */
export function useReceiver({prefersDeliveryTo = false, agreedId}: Options = {}) {
  const {confirmOrderStore} = useStores();
  const answer = useLoaded(
    () => takeAddress(confirmOrderStore, {prefersDeliveryTo, agreedId}),
    [confirmOrderStore, prefersDeliveryTo, agreedId],
  );
  return {address: confirmOrderStore.addressInfo, answer};
}
