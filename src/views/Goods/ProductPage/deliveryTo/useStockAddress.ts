import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {CommodityDetail} from '@/api/types/commodity';
import {
  type AreaLevel,
  areaFields,
  type DeliveryTo,
  getStockStorage,
  setStockStorage,
} from '@/services/deliveryTo';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {DELIVERY_TYPE_NO_DELIVERY, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {isSoldTo} from '@/services/order/delivery';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {completeArea} from './areas';

/** Where goods are to go: an address of the buyer's, or an area. */
export type DeliveryToRecord = Partial<AddressRecord>;

const recordOf = (place: DeliveryTo): DeliveryToRecord =>
  place.type === 'address' ? place.data : areaFields(place.data);

type Goods = Pick<CommodityDetail, 'isAllArea' | 'commodityAreaList' | 'logistics'>;

/** Whether goods reach a place. What is fetched, or needs no delivery, always does. */
export function isDeliverable(goods: Goods, place: DeliveryToRecord | undefined): boolean {
  const kind = goods.logistics?.deliveryType;
  if (kind === DELIVERY_TYPE_SELF_PICKUP || kind === DELIVERY_TYPE_NO_DELIVERY) return true;
  if (!place?.provinceCode || !place.cityCode) return false;
  return isSoldTo(goods, place, {anywhereWithoutAreas: true});
}

/** The last choice as it stands today: a chosen address may have been changed or deleted since. */
export function currentChoice(
  stored: DeliveryTo | null,
  addresses: AddressRecord[] | null | undefined,
): DeliveryTo | undefined {
  if (!stored || (stored.type === 'areaIndexes' && stored.isGuess)) return undefined;
  if (stored.type === 'areaIndexes' || !addresses) return stored;
  const data = addresses.find(({id}) => id === stored.data.id);
  return data && {type: 'address', data};
}

/**
 * Where the buyer wants goods delivered: his last choice, else his default address, else his city. Call it in an
 * observer.
 */
export function useStockAddress(goods: Goods | undefined) {
  const {userStore, locationStore} = useStores();
  const {userInfo} = userStore;
  const {currentCity} = locationStore;
  const [place, setPlace] = useState<DeliveryTo>();
  const choices = useRef(0);

  const addresses = useLoaded(
    () => (userInfo ? PublicApi.getLogisticsMobileReceiverAddressListDefault() : undefined),
    [userInfo],
    // On the way to an order addresses are added, changed and deleted.
    {refreshOnReturn: true},
  );
  const {data: addressList, phase} = addresses;

  useEffect(() => {
    let isWanted = true;
    const former = choices.current;
    async function find() {
      const stored = await getStockStorage().catch(() => null);
      const choice = currentChoice(stored, addressList);
      if (choice) return choice;
      const address = addressList?.find(hasDefaultMark) ?? addressList?.[0];
      if (address) return {type: 'address', data: address} as const;
      const guess = stored?.type === 'areaIndexes' ? stored : undefined;
      if (guess || userInfo || !currentCity) return guess;
      const {levels: data, isWhole} = await completeArea(currentCity);
      // Unlike a choice it gives way to the address of whoever logs in. What did not load whole is asked for anew at the
      // next visit.
      if (isWhole) await setStockStorage('areaIndexes', {data, isGuess: true});
      return {type: 'areaIndexes', data} as const;
    }
    if (phase === 'ready' || phase === 'failed') {
      find().then(found => {
        // What the buyer has chosen meanwhile stays.
        if (isWanted && choices.current === former) setPlace(found);
      });
    }
    return () => {
      isWanted = false;
    };
  }, [addressList, phase, userInfo, currentCity]);

  const choose = useCallback((next: DeliveryTo) => {
    choices.current++;
    setPlace(next);
  }, []);

  const stockAddress: DeliveryToRecord | undefined = place ? recordOf(place) : currentCity;
  return {
    addresses,
    stockAddress,
    /** The address of the buyer's that is chosen, if it is one. */
    addressId: place?.type === 'address' ? place.data.id : undefined,
    chooseAddress(address: AddressRecord) {
      choose({type: 'address', data: address});
      setStockStorage('address', {data: address});
    },
    chooseArea(levels: AreaLevel[]) {
      choose({type: 'areaIndexes', data: levels});
      setStockStorage('areaIndexes', {data: levels});
    },
    /** Nothing can be bought for a place that the goods do not reach. */
    isDeliverable: goods ? isDeliverable(goods, stockAddress) : false,
  };
}

export type StockAddress = ReturnType<typeof useStockAddress>;
