import type {Warehouse} from '../../src/api/types/warehouse';

/** The buyer's own warehouses. Nobody in particular is in charge of the last one. */
export const warehouses: Warehouse[] = [
  {id: 5801, name: '杭州滨江总仓', principal: '周衍', address: '浙江省杭州市滨江区江南大道3900号2号仓'},
  {id: 5802, name: '上海嘉定分仓', principal: '徐曼', address: '上海市嘉定区曹安公路4800号C座'},
  {id: 5803, name: '广州番禺中转仓', principal: '', address: '广东省广州市番禺区石北工业路644号'},
];

/** Kinds of warehouse bills; there is no 9 and no 10. */
export const billTypes = Object.entries({
  1: '采购入库单',
  2: '销售发货单',
  3: '加工入库单',
  4: '加工发货单',
  5: '退货发货单',
  6: '退货入库单',
  7: '换货发货单',
  8: '换货入库单',
  11: '换货退货发货单',
  12: '换货退货入货单',
}).map(([id, name]) => ({id: Number(id), name}));

/** Logistics companies that the buyer works with, and how they are paid. */
export const carriers = [
  {id: 5901, name: '德邦快递', memberId: 4901, roleId: 5101, settlementWay: '月结，次月10日前付款'},
  {id: 5902, name: '顺丰速运', memberId: 4902, roleId: 5102, settlementWay: '现结'},
  {id: 5903, name: '京东物流', memberId: 4903, roleId: 5103, settlementWay: '账期30天'},
  {id: 5904, name: '安能物流', memberId: 4904, roleId: 5104, settlementWay: '到付'},
];

/** Every company that may bring a parcel, by the letter that its name begins with. */
export const logisticsCompanies = Object.entries({
  S: ['顺丰速运', '申通快递', '速尔快递'],
  Z: ['中通快递', '宅急送'],
  Y: ['圆通速递', '韵达快递', '邮政快递包裹', '壹米滴答'],
  J: ['京东物流', '极兔速递', '佳吉快运'],
  D: ['德邦快递', '丹鸟'],
  A: ['安能物流', '安得智联'],
  B: ['百世快运'],
  T: ['天地华宇', '天天快递'],
  K: ['跨越速运'],
}).flatMap(([sort, names]) => names.map(name => ({name, sort})));
