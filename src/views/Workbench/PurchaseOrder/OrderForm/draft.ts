import type {InvoiceTitle} from '@/api/types/invoice';
import type {Instalment, PurchaseOrderForm, PurchaseOrderProduct} from '@/api/types/order';
import {addMoney, multiplyMoney, roundMoney} from '@/services/money';
import {instalmentsOf} from '@/services/order/instalments';
import type {TextId} from '@/services/text';

/** When the order is wanted, and what else the buyer asks for. */
export type OtherInfo = Pick<PurchaseOrderForm, 'deliveryTime' | 'pageRequire' | 'restsRequire'>;

export type Receiver = Pick<PurchaseOrderForm, 'fullAddress' | 'receiverName' | 'phone' | 'isDefault'> & {
  id?: number;
};

/** A purchase order that is being written. */
export type OrderDraft = {
  orderThe: string;
  receiver: Receiver;
  /** Of some orders the gateway tells the title's id alone. */
  invoice: InvoiceTitle | Pick<InvoiceTitle, 'id'> | null;
  other: OtherInfo;
  lines: PurchaseOrderProduct[];
  plan: Partial<Instalment>[];
};

export const goodsAmount = (lines: Pick<PurchaseOrderProduct, 'price' | 'purchaseCount'>[]) =>
  addMoney(...lines.map(({price, purchaseCount}) => multiplyMoney(price, purchaseCount)));

/** The line with another quantity. What it costs goes along where the gateway has told it. */
export const withCount = (line: PurchaseOrderProduct, purchaseCount: number): PurchaseOrderProduct => ({
  ...line,
  purchaseCount,
  ...(line.money !== undefined && {money: roundMoney(multiplyMoney(line.price, purchaseCount))}),
});

/** The plan for another amount. A payment whose amount is still open stays so. */
export function planFor(amount: number, plan: Partial<Instalment>[]) {
  const ratios = plan.map(({payRatio}) => payRatio);
  const amounts = instalmentsOf(amount, ratios);
  return plan.map((payment, place) =>
    payment.payPrice && payment.payRatio ? {...payment, payPrice: amounts[place]} : payment,
  );
}

/** What is missing before an order can be made. */
export function faultOf({orderThe, plan, receiver, other}: OrderDraft): TextId | undefined {
  if (!orderThe) return 'workbench.qingshurudingdanzhaiyao';
  if (!plan.length) return 'workbench.qingxuanzezhifufangshi';
  if (!receiver.fullAddress && !receiver.id) return 'workbench.qingxuanzejiaofudizhi';
  return other.deliveryTime ? undefined : 'workbench.qingxuanzejiaofuriqi';
}

/** What all orders are sent with, new or changed. */
export const sharedBody = ({orderThe, receiver, invoice, lines, plan}: OrderDraft) => ({
  orderThe,
  fullAddress: receiver.fullAddress,
  receiverName: receiver.receiverName,
  phone: receiver.phone,
  isDefault: receiver.isDefault,
  theInvoiceInfo: invoice && 'invoiceTitle' in invoice ? invoice : undefined,
  theInvoiceId: invoice?.id,
  needTheInvoice: invoice ? (1 as const) : (0 as const),
  orderProductRequests: lines,
  paymentInformationResponses: plan,
});
