import type {BuyerOrderDelivery, BuyerOrderProduct} from '../../src/api/types/order';
import {type Goods, goodsByIds} from './goods';
import type {Member} from './members';
import type {HeldOrder, Stage} from './orderStages';
import {pointsGoods} from './points';
import {shopRecord, shops} from './shops';
import {logisticsOf, skusOf} from './skus';

type Line = [goodsId: number, quantity: number];
type Sample = [stage: Stage, lines: Line[], more?: Partial<HeldOrder>];

const POINTS_ORDER = 10;

/** Of 林夏, newest last. The first one has all that an order can have. */
const SAMPLES: Sample[] = [
  ['receive', [[1001, 3]]],
  [
    'auditOne',
    [
      [1092, 20],
      [1096, 40],
    ],
  ],
  ['auditTwo', [[1121, 6]]],
  ['submit', [[1062, 2]]],
  [
    'pay',
    [
      [1106, 2],
      [1111, 5],
    ],
  ],
  ['payReview', [[1048, 1]]],
  ['payRest', [[1012, 1]]],
  ['deliver', [[1131, 30]]],
  ['deliver', [[1162, 4]], {groupId: 8504, promotionStatus: 1, showInvite: true}],
  ['deliver', [[1216, 1]], {groupId: 8507, promotionStatus: 3, showRefund: true}],
  ['receive', [[1142, 1]]],
  ['done', [[1151, 2]]],
  [
    'done',
    [
      [1057, 1],
      [1067, 1],
      [1073, 2],
    ],
  ],
  ['cancelled', [[1036, 1]]],
  ['pay', [[5002, 1]], {orderMode: POINTS_ORDER}],
  ['done', [[5001, 1]], {orderMode: POINTS_ORDER}],
];

/** All that a buyer may write into an order. */
const WRITTEN_OUT: Partial<HeldOrder> = {
  deliverDate: '2026-03-05 09:00-12:00',
  requirement: {remark: '送货前请先打电话', pack: '外箱加固，单独贴标签'},
  invoiceTitle: '杭州云栖商贸有限公司',
  invoice: {
    invoiceKind: 1,
    invoiceKindName: '企业',
    invoiceTypeName: '增值税专用发票',
    title: '杭州云栖商贸有限公司',
    taxNo: '91330100MA273001X1',
    bank: '中国银行杭州高新支行',
    account: '6217001234567890123',
    address: '浙江省杭州市西湖区文三路478号',
    phone: '0571-88001234',
  },
};

/** Bought through the workbench, step by step; older than all others. */
const WORKBENCH_SAMPLES: Sample[] = [
  ['archive', [[1013, 10]]],
  ['receive', [[1022, 24]]],
  ['stockAudit', [[1031, 40]]],
  [
    'stockIn',
    [
      [1041, 60],
      [1042, 12],
    ],
  ],
  ['payRest', [[1051, 8]]],
  ['pay', [[1061, 100]]],
  ['sign', [[1071, 30]]],
  ['sign', [[1072, 16]]],
  ['submit', [[1081, 50]]],
  ['refusedTwo', [[1091, 20]]],
  ['auditTwo', [[1101, 36]]],
  ['auditTwo', [[1102, 5]]],
  ['refusedOne', [[1112, 15]]],
  ...[1001, 1002, 1003, 1005, 1011, 1021, 1032, 1043, 1052, 1063, 1082].map(
    (id, index): Sample => ['auditOne', [[id, 10 * (index + 1)]]],
  ),
  ['receiveByHand', [[1142, 6]]],
  ['draft', [[1122, 200]]],
  [
    'draft',
    [
      [1132, 25],
      [1141, 25],
    ],
  ],
];
const FIRST_WORKBENCH_ORDER = 30;

const DAY = 86_400_000;
const FIRST_DAY = new Date(2026, 2, 2, 10, 12).getTime();
const timeOf = (day: number, minutes = 0) => {
  const date = new Date(FIRST_DAY + day * DAY + minutes * 60_000);
  const two = (number: number) => String(number).padStart(2, '0');
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${time}`;
};

/** Goods as a line of an order. */
export function orderLine(goods: Goods, quantity: number): BuyerOrderProduct {
  const [sku] = skusOf(goods);
  return {
    orderProductId: 0,
    productId: goods.id,
    skuId: sku.id,
    name: goods.name,
    spec: sku.attributes.map(({name, value}) => `${name}:${value}`).join(','),
    logo: goods.mainPic,
    price: goods.price.toFixed(2),
    refPrice: goods.price.toFixed(2),
    unit: goods.unitName,
    quantity,
    priceType: goods.priceType,
    deliverType: logisticsOf(goods).deliveryType,
  };
}

const UNPAID: Stage[] = [
  ...(['draft', 'auditOne', 'auditTwo', 'refusedOne', 'refusedTwo'] as const),
  ...(['submit', 'sign', 'pay', 'cancelled'] as const),
];
const SENT: Stage[] = ['stockIn', 'stockAudit', 'receive', 'receiveByHand', 'archive', 'done'];

function paymentsOf(stage: Stage, total: number, day: number): HeldOrder['payments'] {
  const payment = (tag: number, payNode: string, payRate: number, isPaid: boolean) => ({
    tag,
    payNode,
    payRate,
    payAmount: ((total * payRate) / 100).toFixed(2),
    batchNo: tag,
    payType: 1,
    payChannel: 2,
    payChannelName: '微信支付',
    showPay: !isPaid && (stage === 'pay' || stage === 'payRest'),
    innerStatusName: isPaid ? '支付成功' : '待支付',
    ...(isPaid && {payTime: timeOf(day, 8)}),
  });
  if (stage === 'payRest') return [payment(1, '下单支付', 30, true), payment(2, '发货前支付', 70, false)];
  const whole = payment(1, '全款', 100, !UNPAID.includes(stage));
  if (stage !== 'payReview') return [whole];
  const transfer = {payType: 2, payChannel: 5, payChannelName: '线下转账', innerStatusName: '待确认支付结果'};
  return [{...whole, ...transfer, vouchers: ['/pictures/goods/1001.svg']}];
}

type Parcel = {orderId: number; batchNo: number; deliverTime: string; receiptTime?: string; first?: number};

/** Goods that went out together; of the first of them only some, when `first` says so. */
export function parcelOf(products: BuyerOrderProduct[], parcel: Parcel): BuyerOrderDelivery {
  const {orderId, batchNo, deliverTime, receiptTime = '', first} = parcel;
  const isReceived = receiptTime !== '';
  return {
    batchNo,
    logisticsNo: `SF${orderId}${batchNo > 1 ? batchNo : ''}`,
    company: '顺丰速运',
    deliverTime,
    receiptTime,
    innerStatusName: isReceived ? '已确认收货' : '待确认收货',
    showReceive: !isReceived,
    ...(isReceived && {receiveBill: '/pictures/goods/1001.svg'}),
    products: products.map(({orderProductId, logo, name, spec, unit, quantity}, place) => {
      const delivered = place || !first ? quantity : first;
      return {
        ...{deliveryProductId: orderProductId * 10 + batchNo, logo, name, spec, unit},
        ...{delivered, received: isReceived ? delivered : 0},
      };
    }),
  };
}

/** These went out in two parcels, of which one has arrived; of their first goods so many in the first. */
const IN_TWO_PARCELS: Record<number, number | undefined> = {7001: 1, 7032: 8};

function deliveriesOf(stage: Stage, products: BuyerOrderProduct[], orderId: number, day: number) {
  if (!SENT.includes(stage)) return [];
  const first = IN_TWO_PARCELS[orderId];
  const parcels = first ? [first, products[0].quantity - first] : [undefined];
  return parcels.map((first, index) => {
    const isReceived = stage === 'done' || stage === 'archive' || index === 1;
    return parcelOf(products, {
      ...{orderId, batchNo: index + 1, first},
      deliverTime: timeOf(day + 1, index * 60),
      receiptTime: isReceived ? timeOf(day + 3) : undefined,
    });
  });
}

function sampleOrder([stage, lines, more]: Sample, index: number, day = index): HeldOrder {
  const orderId = 7001 + index;
  const goods = lines.map(([id]) => goodsByIds([id])[0] ?? pointsGoods.find(goods => goods.id === id)!);
  const products = goods.map((entry, place) => ({
    ...orderLine(entry, lines[place][1]),
    orderProductId: orderId * 100 + place + 1,
  }));
  const [{storeId, memberId, memberRoleId, memberName}] = goods;
  const total = products.reduce((sum, {price, quantity}) => sum + Number(price) * quantity, 0);
  const isPaid = !UNPAID.includes(stage) && stage !== 'payReview';
  return {
    buyerId: 3001,
    stage,
    orderId,
    orderNo: `CG${orderId}`,
    digest: `${goods[0].name}${goods.length > 1 ? `等${goods.length}种商品` : ''}`,
    orderMode: 3,
    shopId: 88,
    shopName: '维洛企业商城',
    logo: shopRecord(shops.find(({id}) => id === storeId)!).logo,
    vendorMemberId: memberId,
    vendorRoleId: memberRoleId,
    vendorMemberName: memberName,
    consignee: '林夏',
    phone: '13800138000',
    areaName: '浙江省杭州市西湖区西溪街道',
    address: '文三路478号华星时代广场12层',
    totalAmount: total.toFixed(2),
    productAmount: total.toFixed(2),
    taxes: '0.00',
    freight: '0.00',
    promotionAmount: '0.00',
    couponAmount: '0.00',
    deductionAmount: '0.00',
    createTime: timeOf(day),
    ...(isPaid && {payTime: timeOf(day, 8), payChannelName: '微信支付'}),
    ...(SENT.includes(stage) && {deliverTime: timeOf(day + 1)}),
    ...(stage === 'done' && {receiptTime: timeOf(day + 3), archiveTime: timeOf(day + 4)}),
    payments: paymentsOf(stage, total, day),
    products,
    deliveries: deliveriesOf(stage, products, orderId, day),
    ...(!index && {...WRITTEN_OUT, quoteNo: `BJ${orderId}`}),
    ...more,
  };
}

function workbenchOrder(sample: Sample, index: number): HeldOrder {
  const order = sampleOrder(sample, FIRST_WORKBENCH_ORDER + index, index - WORKBENCH_SAMPLES.length);
  const operationTime = new Date(order.createTime).getTime();
  return {
    ...order,
    ...WRITTEN_OUT,
    quoteNo: `BJ${order.orderId}`,
    records: [{operation: '新增采购订单', roleName: '采购员', operationTime}],
  };
}

/** The same for each buyer who has any, newest first, as all lists of orders have them. */
export const sampleOrders = ({memberId: buyerId, name: consignee, phone}: Member): HeldOrder[] =>
  [
    ...SAMPLES.map((sample, index) => sampleOrder(sample, index)).reverse(),
    ...WORKBENCH_SAMPLES.map(workbenchOrder).reverse(),
  ].map(order => ({...order, buyerId, consignee, phone}));
