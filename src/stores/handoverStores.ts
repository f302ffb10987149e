import {makeAutoObservable, observableRef} from 'mobx';
import type {RootStore} from './rootStore';

/** Hands a product from one workbench page to the next. */
export class ProductInfoStore {
  productInfo: object | null = null;
  selectProductItem: object | null = null;
  selectProductItemKeys: (number | string)[] = [];

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {
        rootStore: false,
        productInfo: observableRef,
        selectProductItem: observableRef,
        selectProductItemKeys: observableRef,
      },
      {autoBind: true},
    );
  }

  setProductInfo(product: object | null) {
    this.productInfo = product;
  }

  setSelectProductItem(item: object | null) {
    this.selectProductItem = item;
  }

  setSelectProductItemKeys(keys: (number | string)[]) {
    this.selectProductItemKeys = keys;
  }
}

/** Hands the documents to be paid from one workbench page to the next. */
export class PaymentInfoStore {
  paymentInfo: object[] = [];
  query: object = {};
  refresh = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {rootStore: false, paymentInfo: observableRef, query: observableRef},
      {autoBind: true},
    );
  }

  setPaymentInfo(documents: object[]) {
    this.paymentInfo = documents;
  }

  setQuery(query: object) {
    this.query = query;
  }

  setRefresh(refresh: boolean) {
    this.refresh = refresh;
  }

  clearRefresh() {
    this.refresh = false;
  }
}
