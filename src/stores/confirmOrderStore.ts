import {makeObservable, observableRef} from 'mobx';
import type {AddressRecord, PickupPoint} from '@/api/types/address';
import type {InvoiceTitle} from '@/api/types/invoice';
import type {RootStore} from './rootStore';

/** What the payment and result pages read of a created order. */
export type OrderMessage = {
  orderIds?: number[];
  paymentRequired?: boolean;
  payType?: number;
  payChannel?: number;
  payChannelName?: string;
  payAmount?: number;
  batchNo?: number;
  fundMode?: number;
  tradeNo?: string;
  storeId?: number;
  vendorMemberId?: number;
  vendorRoleId?: number;
};

/** The order in preparation, which the checkout, address, invoice and payment pages fill in. */
export class ConfirmOrderStore {
  /** The order's body as it grows, field by field. */
  orderInfo: Record<string, unknown> = {};
  addressInfo: AddressRecord | null = null;
  invoiceInfo: InvoiceTitle | null = null;
  paymentInfo: object | null = null;
  orderMessage: OrderMessage = {};
  /** How many orders the buyer has made since the app started. */
  ordersMade = 0;
  /** The shop chosen for self pickup. */
  orderstore: Partial<PickupPoint> = {};

  constructor(readonly rootStore: RootStore) {
    // `FullConfirmOrderStore` extends this class: then MobX doesn't look for the fields and actions by itself.
    makeObservable(
      this,
      {
        rootStore: false,
        paymentInfo: false,
        orderInfo: observableRef,
        addressInfo: observableRef,
        invoiceInfo: observableRef,
        orderMessage: observableRef,
        ordersMade: true,
        orderstore: observableRef,
        setOrderInfo: true,
        setAddressInfo: true,
        setInvoiceInfo: true,
        setPaymentInfo: true,
        noteOrder: true,
        setOrderMessage: true,
        setstoreItem: true,
        clearOrderInfo: true,
        clearAll: true,
      } satisfies Record<keyof ConfirmOrderStore, unknown>,
      {autoBind: true},
    );
  }

  setOrderInfo(part: object) {
    this.orderInfo = {...this.orderInfo, ...part};
  }

  setAddressInfo(address: AddressRecord | null) {
    this.addressInfo = address;
    this.setOrderInfo(address ?? {});
  }

  setInvoiceInfo(invoice: InvoiceTitle | null) {
    this.invoiceInfo = invoice;
  }

  setPaymentInfo(payment: object | null) {
    this.paymentInfo = payment;
  }

  noteOrder() {
    this.ordersMade++;
  }

  setOrderMessage(message: OrderMessage) {
    this.orderMessage = message;
  }

  setstoreItem(store: Partial<PickupPoint>) {
    this.orderstore = store;
  }

  clearOrderInfo() {
    this.orderInfo = {};
  }

  /** Drops the order; the reply to the last created one stays. */
  clearAll() {
    this.orderInfo = {};
    this.addressInfo = null;
    this.invoiceInfo = null;
    this.paymentInfo = null;
  }
}
