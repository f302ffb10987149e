import type {StateTable} from '../../document';

/** Where a batch of goods stands; in state 4 the buyer can confirm it. */
export const BATCH_STATE: StateTable = {
  1: {name: 'workbench.xinzengxiaoshoufahuodan', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.daiquerenfahuodingdan', tag: 'blue', badge: 'blue'},
  3: {name: 'workbench.daixinzengrukudan', tag: 'blue', badge: 'blue'},
  4: {name: 'workbench.daiquerenshouhuodingdan', tag: 'orange', badge: 'orange'},
  5: {name: 'workbench.daihuidandingdan', tag: 'orange', badge: 'orange'},
  6: {name: 'workbench.yihuidan', tag: 'green', badge: 'green'},
};
export const HAS_COME = 4;
