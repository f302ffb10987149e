import type {InvoiceTitle} from '@/api/types/invoice';
import type {Instalment, PurchaseOrderForm, PurchaseOrderProduct} from '@/api/types/order';
import {addMoney, multiplyMoney, roundMoney} from '@/services/money';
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
  invoice: InvoiceTitle | null;
  other: OtherInfo;
  /** The buyer has looked at `other`, and not only found it. */
  hasConfirmedOther?: boolean;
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
export const planFor = (amount: number, plan: Partial<Instalment>[]) =>
  plan.map(payment =>
    payment.payPrice && payment.payRatio
      ? {...payment, payPrice: roundMoney(multiplyMoney(amount, payment.payRatio, 0.01))}
      : payment,
  );

/** What is missing before an order can be made. The delivery date of the quotation counts once it is confirmed. */
export function faultOf(draft: OrderDraft): TextId | undefined {
  const {orderThe, plan, receiver, other, hasConfirmedOther} = draft;
  if (!orderThe) return 'workbench.qingshurudingdanzhaiyao';
  if (!plan.length) return 'workbench.qingxuanzezhifufangshi';
  if (!receiver.fullAddress && !receiver.id) return 'workbench.qingxuanzejiaofudizhi';
  return hasConfirmedOther && other.deliveryTime ? undefined : 'workbench.qingxuanzejiaofuriqi';
}

/** What all orders are sent with, new or changed. */
export const sharedBody = ({orderThe, receiver, invoice, lines, plan}: OrderDraft) => ({
  orderThe,
  fullAddress: receiver.fullAddress,
  receiverName: receiver.receiverName,
  phone: receiver.phone,
  isDefault: receiver.isDefault,
  theInvoiceInfo: invoice ?? undefined,
  theInvoiceId: invoice?.id,
  needTheInvoice: invoice ? (1 as const) : (0 as const),
  orderProductRequests: lines,
  paymentInformationResponses: plan,
});
