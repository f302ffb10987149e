import type {AddressRecord} from '@/api/types/address';

/** The receiver's whole address; the street stands last. */
export const receiverText = (address: Partial<AddressRecord> | null) =>
  [
    address?.provinceName,
    address?.cityName,
    address?.districtName,
    address?.address,
    address?.streetName,
  ].join('');
