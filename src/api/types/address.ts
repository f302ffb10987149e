import type {Flag} from './common';

/** An address of the member's address book: a receiver's, or a shipper's. */
export type AddressRecord = {
  id: number;
  receiverName?: string;
  shipperName?: string;
  phone: string;
  /** Dialling code of the phone, as in "+86". */
  areaCode?: string;
  provinceCode: string;
  provinceName: string;
  cityCode: string;
  cityName: string;
  districtCode: string;
  districtName: string;
  streetCode?: string;
  streetName?: string;
  address: string;
  postalCode?: string;
  /** Fixed-line telephone. */
  tel?: string;
  isDefault: Flag;
};

/** A new address carries an empty text as its id. */
export type AddressForm = Omit<AddressRecord, 'id'> & {id?: number | ''};

/** Where a vendor's goods can be picked up. */
export type PickupPoint = Partial<AddressRecord> & {id: number; storeId?: number; fullAddress: string};
