import type {
  BuyerOrderPayment,
  Instalment,
  PurchaseOrder,
  PurchaseOrderForm,
} from '../../src/api/types/order';
import type {HeldOrder} from '../data/orderStages';
import {orderLine} from '../data/orders';
import {shopRecord, shops} from '../data/shops';
import {skuById} from '../data/skus';
import {type MemberCall, Refusal} from '../route';
import {addOrder, moveOn, orderOf} from './orders';
import {partsOf} from './prices';

type Written = Pick<
  PurchaseOrder,
  | 'orderThe'
  | 'fullAddress'
  | 'receiverName'
  | 'phone'
  | 'deliveryTime'
  | 'theInvoiceInfo'
  | 'pageRequire'
  | 'restsRequire'
> &
  Pick<PurchaseOrderForm, 'orderProductRequests' | 'paymentInformationResponses'>;

const yuan = (amount: number) => amount.toFixed(2);

/** What a form says of an order. Its plan has to add up, and its goods have to be there. */
function contentOf(form: Partial<Written>) {
  const {orderProductRequests: lines = [], paymentInformationResponses: plan = [], theInvoiceInfo} = form;
  if (!lines.length) throw new Refusal('请选择商品');
  if (lines.some(({purchaseCount}) => !(purchaseCount > 0))) throw new Refusal('采购数量必须大于0');
  if (plan.reduce((sum, {payRatio = 0}) => sum + Number(payRatio), 0) !== 100) {
    throw new Refusal('支付比例相加须等于100');
  }
  const total = lines.reduce(
    (sum, {price, purchaseCount}) => sum + Math.round(price * purchaseCount * 100),
    0,
  );
  const parts = partsOf(
    total,
    plan.map(({payRatio}) => Number(payRatio)),
  );
  return {
    digest: form.orderThe,
    consignee: form.receiverName,
    phone: form.phone,
    areaName: form.fullAddress,
    address: '',
    wantedAt: form.deliveryTime,
    requirement: {pack: form.pageRequire, remark: form.restsRequire},
    invoiceTitle: theInvoiceInfo?.invoiceTitle,
    invoice: theInvoiceInfo && {
      invoiceKind: theInvoiceInfo.type ?? 2,
      invoiceKindName: theInvoiceInfo.type === 1 ? '企业' : '个人',
      invoiceTypeName: theInvoiceInfo.kind === 1 ? '增值税普通发票' : '增值税专用发票',
      title: theInvoiceInfo.invoiceTitle ?? '',
      taxNo: theInvoiceInfo.taxNo,
    },
    totalAmount: yuan(total / 100),
    productAmount: yuan(total / 100),
    payments: plan.map((payment, index) => paymentOf(payment, index + 1, parts[index])),
  } satisfies Partial<HeldOrder>;
}

const paymentOf = (payment: Partial<Instalment>, tag: number, amount: number): BuyerOrderPayment => ({
  tag,
  batchNo: tag,
  payNode: payment.payNode ?? '',
  payRate: Number(payment.payRatio),
  payAmount: yuan(amount / 100),
  payType: payment.payWay ?? 1,
  payChannel: payment.channel ?? 4,
  payChannelName: payment.payWayName ?? '余额支付',
  showPay: false,
  innerStatusName: '待支付',
});

/** A purchase order that answers a quotation. It begins with its audits, or is to be paid at once. */
export function generateOrder(form: PurchaseOrderForm, isPaidAtOnce: boolean, call: MemberCall): HeldOrder {
  const products = form.orderProductRequests.map(({productId, price, purchaseCount}) => {
    const sku = skuById(Number(productId));
    if (!sku) throw new Refusal('商品不存在');
    return {goods: sku.goods, line: {...orderLine(sku.goods, purchaseCount), refPrice: yuan(price)}};
  });
  const [{goods}] = products;
  const {storeId, memberId, memberRoleId, memberName} = goods;
  const content = contentOf(form);
  const operationTime = Date.now();
  const order = addOrder(
    {
      ...content,
      buyerId: call.member.memberId,
      stage: isPaidAtOnce ? 'pay' : 'draft',
      quoteNo: form.quotationNo,
      ...{orderMode: 6, shopId: 88, shopName: '维洛企业商城'},
      logo: shopRecord(shops.find(({id}) => id === storeId)!).logo,
      ...{vendorMemberId: memberId, vendorRoleId: memberRoleId, vendorMemberName: memberName},
      ...{
        taxes: '0.00',
        freight: '0.00',
        promotionAmount: '0.00',
        couponAmount: '0.00',
        deductionAmount: '0.00',
      },
      products: products.map(({line}) => line),
      deliveries: [],
      records: [{operation: '生成采购订单', roleName: '采购员', operationTime}],
    },
    call,
  );
  if (isPaidAtOnce) order.payments[0].showPay = true;
  return order;
}

/** Changes an order that has not gone out. One that was turned down starts anew. */
export function updateOrder(form: Partial<Written> & {id: number}, call: MemberCall) {
  const order = orderOf(form.id, call);
  if (!['draft', 'refusedOne', 'refusedTwo'].includes(order.stage)) {
    throw new Refusal('订单已提交审核，不能修改');
  }
  const counts = form.orderProductRequests?.map(({purchaseCount}) => purchaseCount) ?? [];
  Object.assign(order, contentOf(form), {
    products: order.products.map((product, index) => ({...product, quantity: counts[index]})),
  });
  if (order.stage !== 'draft') moveOn(order, 'draft');
}
