import {useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {PickupPoint} from '@/api/types/address';
import type {Vendor} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_LOGISTICS_AND_SELF, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import type {OrderLine} from '@/services/order/lines';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useSubmit} from '@/services/useSubmit';
import {useUnlessClosed} from '@/services/useUnlessClosed';
import {useStores} from '@/stores';

type Place = Partial<PickupPoint>;
type Asked = {
  logistics: OrderLine['logistics'];
  vendor?: Vendor;
  /** The place that counts already. */
  held?: Place;
  /** The buyer's address, near which he can fetch goods. */
  receiveId?: number;
  /** Whether the panel that shows the place is open. */
  isOpen: boolean;
};

/** The place where goods are fetched: chosen now or before, else the one that the vendor prefers. */
export function usePickupPlace({logistics, vendor, held, receiveId, isOpen}: Asked) {
  const {confirmOrderStore} = useStores();
  const navigation = usePageNavigation();
  const {deliveryType, sendAddress} = logistics ?? {};
  const {vendorMemberId, vendorRoleId} = vendor ?? {};
  const isHeld = Boolean(held?.id);

  const preferred = useLoaded<Place>((): Promise<ApiReply<Place>> | undefined => {
    if (isHeld) return undefined;
    if (deliveryType === DELIVERY_TYPE_SELF_PICKUP && sendAddress)
      return PublicApi.getLogisticsShipperAddressGet({id: sendAddress});
    if (deliveryType !== DELIVERY_TYPE_LOGISTICS_AND_SELF || !vendorMemberId || !vendorRoleId)
      return undefined;
    const query = {vendorMemberId, vendorRoleId};
    return PublicApi.getLogisticsMobileShipperAddressStoreList(query).then(reply => ({
      ...reply,
      data: reply.data?.findLast(hasDefaultMark) ?? reply.data?.[0] ?? {},
    }));
  }, [deliveryType, sendAddress, vendorMemberId, vendorRoleId, isHeld]);

  // The page with the places hands the chosen one to the store, for whoever has opened it.
  const {orderstore} = confirmOrderStore;
  const hasAsked = useRef(false);
  const [chosen, setChosen] = useState<Place>();
  useEffect(() => {
    if (hasAsked.current && orderstore.id) setChosen(orderstore);
  }, [orderstore]);
  const known = chosen ?? (isHeld ? held : preferred.data) ?? (preferred.phase === 'ready' ? {} : undefined);
  const place: LoadedAnswer<Place> = known ? {...preferred, phase: 'ready', data: known} : preferred;

  const unlessClosed = useUnlessClosed(isOpen);
  const [choosePlace] = useSubmit(async () => {
    if (!vendor) return;
    const near = await PublicApi.getLogisticsMobileShipperAddressStoreList({...vendor, receiveId});
    if (near.code !== CODE_SUCCESS) return;
    return unlessClosed(() => {
      if (!near.data?.length) return Toast.show(formatMessage({id: 'confirmOrder.no-place-near'}));
      hasAsked.current = true;
      confirmOrderStore.setstoreItem({});
      navigation.navigate('SelfMention', {vendorMember: vendor, id: known?.id});
    });
  });
  return {place, choosePlace};
}
