import {useState} from 'react';
import {PublicApi} from '@/api';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import type {DeliveryTypeChoice} from '@/services/order/delivery';
import {useLoaded} from '@/services/useLoaded';
import {usePointMallIds} from '@/services/usePointMallIds';
import {useReceiver} from '@/services/useReceiver';
import {useStores} from '@/stores';
import {isWithinChannel} from '@/stores/shopTypes';
import type {PointsOrderData} from '../routes';
import type {PreparedPointsOrder} from './pointsOrder';

/** The order that the page prepares: where the goods go, how, and which mall sells them. Call it in an observer. */
export function usePointsOrder(data: PointsOrderData) {
  const {shopAndSite, userInfo: user} = useStores().userStore;
  const {pointMallInfo, channelPointMallInfo} = usePointMallIds();
  const receiver = useReceiver({prefersDeliveryTo: true});
  const [choice, choose] = useState<DeliveryTypeChoice>();

  const {deliveryType, logistics} = data.commodity;
  const sendAddress = deliveryType === DELIVERY_TYPE_SELF_PICKUP ? logistics?.sendAddress : undefined;
  const pickup = useLoaded(
    () => (sendAddress ? PublicApi.getLogisticsShipperAddressGet({id: String(sendAddress)}) : undefined),
    [sendAddress],
  );

  const order: PreparedPointsOrder = {
    data,
    address: receiver.address,
    choice,
    pickup: pickup.data,
    mall: isWithinChannel(shopAndSite?.shopType) ? channelPointMallInfo : pointMallInfo,
    user,
  };
  return {order, choose, pickup, isOpening: receiver.answer.phase === 'loading'};
}
