import type {InvoiceTitle} from '@/api/types/invoice';
import type {Instalment, PurchaseOrder, PurchaseOrderForm, PurchaseOrderProduct} from '@/api/types/order';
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
  /** Null where none is needed. Of some orders the gateway tells a part of the title, its id alone, or nothing. */
  invoice: Partial<InvoiceTitle> | null;
  other: OtherInfo;
  lines: PurchaseOrderProduct[];
  plan: Partial<Instalment>[];
};

/** More is known of the title than its id. */
const hasTitle = ({id: _, ...title}: Partial<InvoiceTitle>) => Object.values(title).some(Boolean);

/** The invoice of an order that is there already. Its title comes in one field, its id perhaps in another. */
export function invoiceOf({
  theInvoiceInfo = {},
  theInvoiceId,
  needTheInvoice,
}: Pick<PurchaseOrder, 'theInvoiceInfo' | 'theInvoiceId' | 'needTheInvoice'>): OrderDraft['invoice'] {
  const id = theInvoiceId || theInvoiceInfo.id;
  // An order that doesn't say whether it needs an invoice needs the one that it names.
  const isNeeded = id || Number(needTheInvoice ?? hasTitle(theInvoiceInfo));
  return isNeeded ? {...theInvoiceInfo, id} : null;
}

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
  theInvoiceInfo: invoice && hasTitle(invoice) ? invoice : undefined,
  theInvoiceId: invoice?.id,
  needTheInvoice: invoice ? (1 as const) : (0 as const),
  orderProductRequests: lines,
  paymentInformationResponses: plan,
});
