import type {StateTable} from '../document';

/** Records name the inner states in words of their own. Only a request reaches the last one. */
export const RECORD_STATE: StateTable = {
  1: {name: 'workbench.daitijiaoshenhe', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.SubmitRfq_', tag: 'orange', badge: 'orange'},
  5: {name: 'workbench.wancheng', tag: 'green', badge: 'green'},
  6: {name: 'workbench.shenhebutongguo', tag: 'red', badge: 'red'},
  7: {name: 'workbench.shenhebutongguo2', tag: 'red', badge: 'red'},
};
