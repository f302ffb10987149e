import type {AddressRecord} from '@/api/types/address';
import {joinTexts} from '@/services/text';

/** An address with all of it but the street in one text, as other pages take it. */
export const withFullAddress = (address: AddressRecord) => ({
  ...address,
  fullAddress: joinTexts(address.provinceName, address.cityName, address.districtName, address.address),
});

/** What the order in preparation keeps of the address that it goes to. */
export function heldAddress(address: AddressRecord) {
  const {shipperName: _, areaCode: __, ...held} = withFullAddress(address);
  return held;
}
