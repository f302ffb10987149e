import {makeObservable, observableRef, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import {DELIVERY_TYPE_NO_DELIVERY} from '@/services/order/constants';
import {CODE_SUCCESS} from '@/services/request';
import {ConfirmOrderStore} from './confirmOrderStore';
import {checkedLines, type PurchaseLine, sumOfLines} from './purchaseList';
import type {RootStore} from './rootStore';

/**
 * Adds what no page uses: an order made from the purchase list that the purchase-order store models. The pages hand
 * their lines to checkout in `shopMessageStore`, and `useOrderInPreparation` makes the order there.
 *
 * Two pages that nothing opens, `FillPayInfo` and `WorkbenchFillPayInfo`, read amounts of this model. They find 0.
 */
export class FullConfirmOrderStore extends ConfirmOrderStore {
  /** @deprecated No page fills it. */
  deliveryType = 0;
  /** @deprecated No page fills it: `amountsOf` of `services/order` reckons what an order comes to. */
  freightTotal = 0;
  /** @deprecated No page fills it: `amountsOf` of `services/order` reckons what an order comes to. */
  orderAmount = 0;
  /** @deprecated No page fills it. */
  supplierInfo: {memberId: number; memberRoleId: number} | null = null;
  /** The lines of the order under "store-" and the store's id. */
  list: Record<string, PurchaseLine[]> = {};
  currentOrderCheckedKeys: string[] = [];
  mobixSelectCoupon: object | null = null;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      deliveryType: true,
      freightTotal: true,
      orderAmount: true,
      supplierInfo: true,
      list: observableRef,
      currentOrderCheckedKeys: true,
      mobixSelectCoupon: true,
      initOrderList: true,
      getDefaultInvoice: true,
      setMobixSelectCoupon: true,
    });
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

  /** Takes the member's default invoice title into the order. */
  async getDefaultInvoice(memberId: number | string, roleId: number | string) {
    const query = {memberId: String(memberId), roleId: String(roleId)};
    const {code, data} = await PublicApi.getSettleAccountsMobileInvoiceMessageGetDefaultInvoice(query);
    if (code === CODE_SUCCESS) this.setInvoiceInfo(data);
  }

  setMobixSelectCoupon(coupon: object | null) {
    this.mobixSelectCoupon = coupon;
  }

  clearAll() {
    super.clearAll();
    this.deliveryType = 0;
    this.supplierInfo = null;
    this.freightTotal = 0;
    this.list = {};
    this.mobixSelectCoupon = null;
  }
}
