import {makeAutoObservable} from 'mobx';
import type {OrderLinesByShop} from './orderLine';
import type {RootStore} from './rootStore';

/** Hands the chosen order lines to checkout. The gateway holds the purchase list itself. */
export class PurchaseOrderStore {
  /** Not observed: checkout reads it once, when it opens. */
  shopMessageStore: OrderLinesByShop | null = {};
  /** The purchase list shows every shop's lines. */
  isExpandedAll = false;
  checkTotal = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {rootStore: false, shopMessageStore: false}, {autoBind: true});
  }

  setShopMessageStore(lines: OrderLinesByShop | null) {
    this.shopMessageStore = lines;
  }

  setIsExpandedAll(isExpanded: boolean) {
    this.isExpandedAll = isExpanded;
  }
}
