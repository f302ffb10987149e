import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {ConfirmOrderStore} from '@/stores/confirmOrderStore';

/** Takes the member's default address into the order, unless the buyer has chosen one meanwhile. */
async function takeDefault(order: ConfirmOrderStore) {
  const held = order.addressInfo;
  const reply = await PublicApi.getLogisticsMobileReceiverAddressListDefault({current: '1', pageSize: '10'});
  if (reply.code === CODE_SUCCESS && order.addressInfo === held) {
    order.setAddressInfo(reply.data?.findLast(({isDefault}) => isDefault) ?? null);
  }
  return reply;
}

/** Where the order goes: to the default address, until the buyer chooses another one. */
export function useReceiver() {
  const {confirmOrderStore} = useStores();
  const answer = useLoaded(() => takeDefault(confirmOrderStore), [confirmOrderStore]);
  return {address: confirmOrderStore.addressInfo, answer};
}
