import {useState} from 'react';
import type {AddressRecord, PickupPoint} from '@/api/types/address';
import {Toast} from '@/components/kit';
import {allLines} from '@/services/order/amounts';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {canReach, type DeliveryTypeChoice, deliveryKindOf, isFetched} from '@/services/order/delivery';
import {type OrderLine, type OrderLinesByShop, shopKey} from '@/services/order/lines';
import {formatMessage} from '@/services/text';
import {useVendorFacts} from './useVendorFacts';

/** How the goods of each vendor reach the buyer, and whether they can. `opened`: the lines as they came to checkout. */
export function useDeliveries(opened: OrderLinesByShop, address: AddressRecord | null, shopId?: number) {
  const {dates, places} = useVendorFacts(opened, shopId);
  const [deliveries, setDeliveries] = useState<Record<string, DeliveryTypeChoice | undefined>>({});
  const all = allLines(opened);

  const placeOf = ({logistics}: OrderLine): PickupPoint | undefined =>
    places.data?.[logistics?.sendAddress ?? 0];
  const reaches = (line: OrderLine, choice = deliveries[shopKey(line.memberId)]) =>
    canReach(line, {address, choice, pickup: placeOf(line)});

  return {
    deliveries,
    answers: {dates, places},
    /** Where the goods lie that the buyer has to fetch, unless he chooses another place. */
    placeOf,
    reaches: (line: OrderLine) => reaches(line),
    canDeliver: all.every(line => reaches(line)),
    lacksPlace: all.some(line => isFetched(line) && !placeOf(line)),
    /** When the vendors deliver; nobody chooses a time for an order that he has to fetch a part of. */
    dates: all.some(line => deliveryKindOf(line) === DELIVERY_TYPE_SELF_PICKUP) ? {} : (dates.data ?? {}),

    /** For all goods of the line's vendor. */
    choose(line: OrderLine, choice: DeliveryTypeChoice) {
      setDeliveries({...deliveries, [shopKey(line.memberId)]: choice});
      if (!reaches(line, choice)) {
        Toast.show(formatMessage({id: 'confirmOrder.not-there', name: line.name}));
      }
    },
  };
}
