import type {PointsOrderRequest, PointsPayRequest} from '../../src/api/types/order';
import {orderLine} from '../data/orders';
import {shopRecord, shops} from '../data/shops';
import {logisticsOf, skuById} from '../data/skus';
import {type MemberCall, Refusal} from '../route';
import {areaOf} from './newOrders';
import {addOrder, duePayment, orderOf, settle} from './orders';
import {checkPayPassword} from './payPasswords';
import {platformAccount} from './pointsAccounts';
import {changePoints, standingOf} from './standings';

const POINTS_ORDER = 10;
const BY_POINTS = {payType: 10, payChannel: 0};

/** Creates an order for points; it waits for its payment. */
export function createPointsOrder(request: PointsOrderRequest, call: MemberCall) {
  const {product, consignee, vendorMemberId, vendorRoleId, vendorMemberName} = request;
  const sku = skuById(Number(product.skuId));
  if (!sku || sku.goods.id !== Number(product.productId)) throw new Refusal(`商品 ${product.name} 不存在`);
  if (!(product.quantity > 0) || product.quantity > sku.stockCount) throw new Refusal('库存不足');
  if (product.price !== sku.goods.price) throw new Refusal(`${product.name} 所需积分已变动，请重新确认`);
  if (product.deliveryType === 1 && !consignee) throw new Refusal('请选择收货地址');
  if (product.deliveryType === 2 && !product.address) throw new Refusal('请选择自提地点');
  if (logisticsOf(sku.goods).deliveryType === 1 && product.deliveryType !== 1)
    throw new Refusal('该商品只能物流配送');

  const total = (product.price * product.quantity).toFixed(2);
  const none = '0.00';
  const order = addOrder(
    {
      ...{buyerId: call.member.memberId, stage: 'pay', orderMode: POINTS_ORDER, digest: product.name},
      ...{
        shopId: request.shopId ?? 0,
        shopName: request.shopName ?? '',
        storeId: product.address ? sku.goods.storeId : undefined,
      },
      logo: shopRecord(shops.find(({id}) => id === sku.goods.storeId)!).logo,
      ...{vendorMemberId, vendorRoleId, vendorMemberName},
      consignee: consignee?.consignee ?? product.receiver,
      phone: consignee?.phone ?? product.phone,
      areaName: consignee ? areaOf(consignee) : undefined,
      address: consignee?.address ?? product.address,
      ...{totalAmount: total, productAmount: total, taxes: none, freight: none},
      ...{promotionAmount: none, couponAmount: none, deductionAmount: none},
      payments: [
        {
          ...{tag: 1, batchNo: 1, payNode: '全款', payRate: 100, payAmount: total, ...BY_POINTS},
          ...{payChannelName: '积分支付', showPay: true, innerStatusName: '待支付'},
        },
      ],
      products: [
        {
          ...orderLine(sku.goods, product.quantity),
          skuId: sku.id,
          spec: product.spec,
          deliverType: product.deliveryType,
          receiver: product.receiver,
          phone: product.phone,
          address: product.address,
        },
      ],
      deliveries: [],
    },
    call,
  );
  return {orderIds: [order.orderId], batchNo: 1, ...BY_POINTS};
}

const OF_PLATFORM = 1;

export function payWithPoints({orderIds, fundMode, payPassword}: PointsPayRequest, call: MemberCall) {
  for (const order of orderIds.map(id => orderOf(id, call))) {
    const due = duePayment(order);
    if (!due || order.orderMode < POINTS_ORDER) throw new Refusal('订单无需支付');
    const account = fundMode === OF_PLATFORM ? platformAccount(call) : standingOf(order.vendorMemberId, call);
    if (account.points < Number(due.payAmount)) throw new Refusal('积分不足，请选择其他积分支付');
    checkPayPassword(payPassword, call);
    changePoints(account, `兑换商品：${order.digest}`, -Number(due.payAmount));
    settle(order, {payChannelName: '积分支付'});
  }
}
