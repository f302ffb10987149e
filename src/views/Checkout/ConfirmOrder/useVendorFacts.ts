import {PublicApi} from '@/api';
import type {PickupPoint} from '@/api/types/address';
import type {DeliveryDateRules} from '@/api/types/order';
import {allLines} from '@/services/order/amounts';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {deliveryKindOf, placeText} from '@/services/order/delivery';
import type {OrderLinesByShop} from '@/services/order/lines';
import {type ApiReply, CODE_SUCCESS, successWith} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';

/** Asks for several things at once. What the gateway does not tell is missing from the answer. */
async function askEach<Key extends string | number, Data>(
  keys: Key[],
  ask: (key: Key) => Promise<ApiReply<Data>>,
): Promise<ApiReply<Partial<Record<Key, Data>>>> {
  const replies = await Promise.all(keys.map(key => ask(key).catch(() => null)));
  const told = keys.flatMap((key, position) => {
    const reply = replies[position];
    return reply?.code === CODE_SUCCESS && reply.data ? [[key, reply.data]] : [];
  });
  return successWith(Object.fromEntries(told));
}

/** What each vendor of an order says of its delivery. */
export function useVendorFacts(lines: OrderLinesByShop, shopId?: number) {
  /** When they deliver, by the vendor's key. */
  const dates = useLoaded<Partial<Record<string, DeliveryDateRules>>>(() => {
    const vendors = Object.keys(lines).filter(key => lines[key].length);
    return askEach(vendors, key => {
      const {memberId: vendorMemberId, memberRoleId: vendorRoleId} = lines[key][0];
      return PublicApi.getOrderMobileCreateFindDeliveryDate({shopId, vendorMemberId, vendorRoleId});
    });
  }, [lines, shopId]);

  /** Where goods lie that the buyer has to fetch, by the id that the goods name. */
  const places = useLoaded<Partial<Record<number, PickupPoint>>>(() => {
    const fetched = allLines(lines).filter(line => deliveryKindOf(line) === DELIVERY_TYPE_SELF_PICKUP);
    const ids = [...new Set(fetched.flatMap(({logistics}) => logistics?.sendAddress || []))];
    return askEach(ids, async id => {
      const reply = await PublicApi.getLogisticsShipperAddressGet({id});
      return {...reply, data: reply.data && {...reply.data, fullAddress: placeText(reply.data)}};
    });
  }, [lines]);

  return {dates, places};
}
