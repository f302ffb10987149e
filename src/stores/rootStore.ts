import {FullConfirmOrderStore} from './fullConfirmOrderStore';
import {PaymentInfoStore, ProductInfoStore} from './handoverStores';
import {LocationStore} from './locationStore';
import {PrivacyStore} from './privacyStore';
import {PurchaseOrderStore} from './purchaseOrderStore';
import {SearchStore} from './searchStore';
import {TemplateStore} from './templateStore';
import {UserStore} from './userStore';

/** What several pages share. It is created once, when the app's code loads. */
export class RootStore {
  readonly userStore = new UserStore(this);
  readonly templateStore = new TemplateStore(this);
  readonly searchStore = new SearchStore(this);
  readonly purchaseOrderStore = new PurchaseOrderStore(this);
  readonly paymentInfoStore = new PaymentInfoStore(this);
  readonly productInfoStore = new ProductInfoStore(this);
  readonly confirmOrderStore = new FullConfirmOrderStore(this);
  readonly locationStore = new LocationStore(this);
  readonly privacyStore = new PrivacyStore(this);
}
