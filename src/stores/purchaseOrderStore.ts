import {makeAutoObservable, observableRef} from 'mobx';
import type {PurchaseRecord} from '@/api/types/purchase';
import type {OrderLine, OrderLinesByShop} from '@/services/order/lines';
import {
  checkedKeysOf,
  checkedLines,
  groupByStore,
  isLineKey,
  keysOfRows,
  memberPrices,
  sumOfLines,
  toggleKey,
} from './purchaseList';
import type {RootStore} from './rootStore';

/**
 * Hands the chosen order lines to checkout. It also models the purchase list that the gateway holds; no page uses the
 * model, and `FullConfirmOrderStore` tells what pages use instead.
 */
export class PurchaseOrderStore {
  /** Not observed: checkout reads it once, when it opens. */
  shopMessageStore: OrderLinesByShop | null = {};
  /** The purchase list shows every shop's lines. */
  isExpandedAll = false;

  /** The gateway's rows. All that the model counts and groups follows from them and from the checked keys. */
  sourcePurchaseList: PurchaseRecord[] = [];
  /** Until the first rows are there. */
  loading = true;
  checkedKeys: string[] = [];
  expandedKeys: string[] = [];
  /** Goods that are bought at once, past the list. */
  buyNowList: OrderLine[] = [];

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {
        rootStore: false,
        shopMessageStore: false,
        sourcePurchaseList: observableRef,
        checkedKeys: observableRef,
        expandedKeys: observableRef,
        buyNowList: observableRef,
      },
      {autoBind: true},
    );
  }

  /** Factors of the member prices, by store and commodity. */
  get memberPriceMap() {
    return memberPrices(this.sourcePurchaseList);
  }

  /** @deprecated No page fills it: `PurchaseList` has a model of its own. */
  get purchaseList() {
    return groupByStore(this.sourcePurchaseList, this.memberPriceMap);
  }

  get allKeys() {
    return keysOfRows(this.sourcePurchaseList);
  }

  get isCheckedAll() {
    return this.allKeys.length > 0 && this.checkedKeys.length === this.allKeys.length;
  }

  /** @deprecated No page fills the list that it counts. */
  get checkedProductCount() {
    return checkedLines(this.purchaseList, this.checkedKeys).length;
  }

  /** @deprecated No page fills the list that it sums up. */
  get checkTotal() {
    return sumOfLines(checkedLines(this.purchaseList, this.checkedKeys));
  }

  setShopMessageStore(lines: OrderLinesByShop | null) {
    this.shopMessageStore = lines;
  }

  setIsExpandedAll(isExpanded: boolean) {
    this.isExpandedAll = isExpanded;
    this.expandedKeys = isExpanded ? this.checkedKeys.filter(isLineKey) : [];
  }

  /** Takes the gateway's rows without the dropped ones. What was checked and is still there stays checked. */
  generatePurchaseList(rows: PurchaseRecord[], droppedIds: number[] = []) {
    this.sourcePurchaseList = rows.filter(({id}) => !droppedIds.includes(id));
    this.checkedKeys = checkedKeysOf(this.allKeys, key => this.checkedKeys.includes(key));
    this.loading = false;
  }

  /** Checks or unchecks a line, a commodity or a store. */
  setCheckedKeys(key: string) {
    this.checkedKeys = toggleKey(this.allKeys, this.checkedKeys, key);
  }

  changeOrderCount(id: number, count: number) {
    this.sourcePurchaseList = this.sourcePurchaseList.map(row => (row.id === id ? {...row, count} : row));
  }

  checkedAll() {
    this.checkedKeys = this.isCheckedAll ? [] : this.allKeys;
  }

  clearCheckedKeys() {
    this.checkedKeys = [];
  }

  /** Opens or folds one entry. */
  setExpandedKeys(key: string) {
    const others = this.expandedKeys.filter(expanded => expanded !== key);
    this.expandedKeys = others.length < this.expandedKeys.length ? others : [...others, key];
  }

  initStockOrder(lines: OrderLine[]) {
    this.buyNowList = lines;
  }
}
