import type {AddressRecord, PickupPoint} from '@/api/types/address';
import type {DeliveryArea} from '@/api/types/area';
import {joinTexts} from '@/services/text';
import {
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_LOGISTICS_AND_SELF,
  DELIVERY_TYPE_NO_DELIVERY,
  DELIVERY_TYPE_SELF_PICKUP,
} from './constants';
import type {OrderLine} from './lines';

/** How a vendor's goods reach the buyer. `Index`: 0 by logistics, 1 he fetches them at the place. */
export type DeliveryTypeChoice = {Index: 0 | 1; logisticsMessage: Partial<PickupPoint>};

type Codes = Pick<AddressRecord, 'provinceCode' | 'cityCode' | 'districtCode'>;
/** As much of goods as says how they reach the buyer. */
export type Delivered = Pick<OrderLine, 'logistics' | 'isAllArea' | 'commodityAreaList'>;
type Place = Partial<Codes> | null | undefined;

const isSame = (one: unknown, other: unknown) =>
  one !== undefined && one !== null && String(one) === String(other);

/** A place in one line. Not every service of the gateway puts it together. */
export const placeText = (place: Partial<PickupPoint>) =>
  place.fullAddress || joinTexts(place.provinceName, place.cityName, place.districtName, place.address);

/** The receiver's whole address; the street stands last. */
export const receiverText = (address: Partial<AddressRecord> | null) =>
  joinTexts(
    address?.provinceName,
    address?.cityName,
    address?.districtName,
    address?.address,
    address?.streetName,
  );

/** An area without a city is a whole province, one without a district a whole city. */
export function coversPlace(area: DeliveryArea, place: Place): boolean {
  const isWholeProvince = area.isAllCity || !area.cityCode;
  const isWholeCity = area.isAllRegion || !area.regionCode;
  if (!isSame(area.provinceCode, place?.provinceCode)) return false;
  if (isWholeProvince) return true;
  return (
    isSame(area.cityCode, place?.cityCode) && (isWholeCity || isSame(area.regionCode, place?.districtCode))
  );
}

/** Whether goods are sold to a place. `anywhereWithoutAreas`: what no area is known for counts as sold everywhere. */
export function isSoldTo(
  {isAllArea, commodityAreaList}: Pick<OrderLine, 'isAllArea' | 'commodityAreaList'>,
  place: Place,
  {anywhereWithoutAreas = false} = {},
): boolean {
  if (isAllArea) return true;
  if (!commodityAreaList?.length) return anywhereWithoutAreas;
  return commodityAreaList.some(area => coversPlace(area, place));
}

export const deliveryKindOf = ({logistics}: Delivered) =>
  logistics?.deliveryType ?? DELIVERY_TYPE_NO_DELIVERY;

/** The buyer fetches the goods: because they can only be fetched, or because he wants to. */
export const isFetched = (line: Delivered, choice?: DeliveryTypeChoice) =>
  deliveryKindOf(line) === DELIVERY_TYPE_SELF_PICKUP ||
  (deliveryKindOf(line) === DELIVERY_TYPE_LOGISTICS_AND_SELF && choice?.Index === 1);

export const isSent = (line: Delivered, choice?: DeliveryTypeChoice) =>
  deliveryKindOf(line) === DELIVERY_TYPE_LOGISTICS ||
  (deliveryKindOf(line) === DELIVERY_TYPE_LOGISTICS_AND_SELF && choice?.Index !== 1);

/**
 * Whether a line can reach the buyer: sent, its sales areas cover his address; fetched, the place lies in his
 * province. What needs no delivery always does.
 */
export function canReach(
  line: Delivered,
  {address, choice, pickup}: {address: Place; choice?: DeliveryTypeChoice; pickup?: Place},
): boolean {
  if (isSent(line, choice)) return isSoldTo(line, address);
  if (!isFetched(line, choice)) return true;
  const place = choice?.logisticsMessage.id ? choice.logisticsMessage : pickup;
  return isSame(place?.provinceCode, address?.provinceCode);
}
