import type {StateTable} from '../document';

const REFUSED = {name: 'workbench.shenhebutongguo', tag: 'red', badge: 'red'} as const;

/** Where a request stands within the buyer's company, as its lists name it; its page shows the gateway's own names. */
export const INTERIOR_STATE: StateTable = {
  1: {name: 'workbench.daitijiaoshenhe', tag: 'blue', badge: 'gray'},
  2: {name: 'workbench.daishenhe', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.daishenhe', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.shenhetongguo', tag: 'gray', badge: 'green'},
  5: {name: 'workbench.wancheng', tag: 'green', badge: 'green'},
  6: REFUSED,
  7: REFUSED,
};

/** Where it stands between buyer and suppliers. */
export const EXTERNAL_STATE: StateTable = {
  1: {name: 'workbench.SubmitRfq_', tag: 'blue', badge: 'gray'},
  2: {name: 'workbench.tijiaobaojia', tag: 'blue', badge: 'blue'},
  3: {name: 'workbench.ConfirmQuote_', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.baojiatongguo', tag: 'green', badge: 'green'},
  5: {name: 'workbench.baojiabutongguo', tag: 'red', badge: 'red'},
};

/** The same two for a request that is only read: here they name the step that comes next. */
export const PREVIEW_INTERIOR_STATE: StateTable = {
  ...INTERIOR_STATE,
  1: {name: 'workbench.AddRfq_', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.AuditRfqOne', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.AuditRfqTwo_', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.SubmitRfq_', tag: 'blue', badge: 'blue'},
};
export const PREVIEW_EXTERNAL_STATE: StateTable = {
  ...EXTERNAL_STATE,
  1: {name: 'workbench.SubmitRfq_', tag: 'gray', badge: 'gray'},
};
