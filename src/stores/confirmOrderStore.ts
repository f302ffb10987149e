import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {AddressRecord, PickupPoint} from '@/api/types/address';
import type {InvoiceTitle} from '@/api/types/invoice';
import {CODE_SUCCESS} from '@/services/request';
import {DELIVERY_TYPE_NO_DELIVERY} from './orderConstants';
import {checkedLines, type PurchaseLine, sumOfLines} from './purchaseList';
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
  deliveryType = 0;
  freightTotal = 0;
  orderAmount = 0;
  supplierInfo: {memberId: number; memberRoleId: number} | null = null;
  /** The lines of the order under "store-" and the store's id. */
  list: Record<string, PurchaseLine[]> = {};
  currentOrderCheckedKeys: string[] = [];
  mobixSelectCoupon: object | null = null;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {
        rootStore: false,
        paymentInfo: false,
        orderInfo: observableRef,
        addressInfo: observableRef,
        invoiceInfo: observableRef,
        orderMessage: observableRef,
        orderstore: observableRef,
        list: observableRef,
      },
      {autoBind: true},
    );
  }

  /**
   * Prepares an order of the checked lines of the purchase list, those of the first store. The freight and the pickup
   * addresses follow from the gateway. False: there is nothing to order, or its freight is not known.
   */
  async initOrderList(checkedKeys: string[]): Promise<boolean> {
    const checked = checkedLines(this.rootStore.purchaseOrderStore.purchaseList, checkedKeys);
    if (!checked.length) return false;
    const {storeId, memberId, memberRoleId, memberName, logistics} = checked[0].commodityUnitPrice.commodity;
    const lines = checked.filter(line => line.commodityUnitPrice.commodity.storeId === storeId);
    const idList = lines.map(({id}) => id);
    const address = this.addressInfo;

    this.list = {[`store-${storeId}`]: lines};
    this.currentOrderCheckedKeys = lines.map(({key}) => key);
    this.orderAmount = sumOfLines(lines);
    this.supplierInfo = {memberId, memberRoleId};
    this.deliveryType = logistics?.deliveryType ?? DELIVERY_TYPE_NO_DELIVERY;
    this.freightTotal = 0;
    this.paymentInfo = null;
    this.mobixSelectCoupon = null;
    this.invoiceInfo = null;
    this.setOrderInfo({
      idList,
      deliveryType: this.deliveryType,
      supplyMembersId: memberId,
      supplyMembersRoleId: memberRoleId,
      supplyMembersName: memberName,
    });

    // The rules of an order are no matter of the start.
    const {freightOf, productsOf} = await import('./orderPreparation');
    const [freight, orderProductRequests] = await Promise.all([
      freightOf(lines, address),
      productsOf(lines, this.rootStore.userStore.shopAndSite),
    ]);
    // Another order, or none, is in preparation by now.
    if (this.orderInfo.idList !== idList) return false;
    this.setOrderInfo({orderProductRequests});
    if (freight === null || this.addressInfo !== address) return false;
    runInAction(() => {
      this.freightTotal = freight;
    });
    return true;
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

  /** Takes the member's default invoice title into the order. */
  async getDefaultInvoice(memberId: number | string, roleId: number | string) {
    const query = {memberId: String(memberId), roleId: String(roleId)};
    const {code, data} = await PublicApi.getSettleAccountsMobileInvoiceMessageGetDefaultInvoice(query);
    if (code === CODE_SUCCESS) this.setInvoiceInfo(data);
  }

  setMobixSelectCoupon(coupon: object | null) {
    this.mobixSelectCoupon = coupon;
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
    this.deliveryType = 0;
    this.addressInfo = null;
    this.invoiceInfo = null;
    this.supplierInfo = null;
    this.freightTotal = 0;
    this.list = {};
    this.paymentInfo = null;
    this.mobixSelectCoupon = null;
  }
}
