import type {StateTable} from '../document';

/** Where a quotation stands within the buyer's company. */
export const INTERIOR_STATE: StateTable = {
  1: {name: 'workbench.daitijiaoshenhe', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.daishenheyiji', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.daishenheerji', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.daitijiaobaojia', tag: 'blue', badge: 'blue'},
  5: {name: 'workbench.shenhetongguo', tag: 'green', badge: 'green'},
  6: {name: 'workbench.shenhebutongguo', tag: 'red', badge: 'red'},
};

/** Where it stands between buyer and supplier. */
export const EXTERNAL_STATE: StateTable = {
  1: {name: 'workbench.daishenhexuqiu', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.daitijiaobaojia', tag: 'blue', badge: 'blue'},
  3: {name: 'workbench.ConfirmQuote', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.baojiatongguo', tag: 'green', badge: 'green'},
  5: {name: 'workbench.baojiabutongguo', tag: 'red', badge: 'red'},
};
