import type {OpenWork} from '@/api/types/workbench';
import type {AppParams} from '@/services/navigation';
import type {TextId} from '@/services/text';
import {SHOP_TYPE_ENTERPRISE, SHOP_TYPE_POINTS} from '@/stores/shopTypes';

/** The list's name has its page's code as id. */
type ListCode = {
  [Code in keyof AppParams]: `workbench.${Code}` extends TextId ? Code : never;
}[keyof AppParams];

/** Documents of one kind. */
type Kind = {
  title: TextId;
  /** How many of them wait. */
  count: keyof OpenWork;
  /** The lists in which they wait, step by step. */
  lists: ListCode[];
};

const MENU = {
  transaction: [
    {
      title: 'workbench.spxj',
      count: 'commodityInquiryCount',
      lists: ['AddRfq', 'AuditRfqOne', 'AuditRfqTwo', 'SubmitRfq'],
    },
    {
      title: 'workbench.qrxjbj',
      count: 'inquiryQuotationCount',
      lists: ['SubmitQuote', 'AuditQuoteOne', 'AuditQuoteTwo', 'ConfirmQuote'],
    },
    {
      title: 'workbench.cgdd',
      count: 'purchaseOrderCount',
      lists: [
        'WaitAddedOrder',
        'WaitAuditOrderOne',
        'WaitAuditOrderTwo',
        'WaitFiledOrder',
        'WaitConfirmElectronicContracts',
        'WaitPayOrder',
        'WaitAddedPurchaseOrder',
        'WaitComfirmCollectOrder',
        'WaitArchiveOrder',
      ],
    },
  ],
  afterService: [
    {
      title: 'workbench.hhsq',
      count: 'replaceGoodsApplyCount',
      lists: [
        'ExchangePrSubmit',
        'ExchangePrAddReturnInvoice',
        'ExchangePrAddLogistics',
        'ExchangePrSendOut',
        'ExchangePrConfirmBack',
        'ExchangePrAddGRN',
        'ExchangePrReceived',
        'ExchangePrFinished',
      ],
    },
    {
      title: 'workbench.thsq',
      count: 'returnGoodsApplyCount',
      lists: [
        'RefundPrSubmit',
        'RefundPrAddReturnInvoice',
        'RefundPrAddLogistics',
        'RefundPrSendOut',
        'RefundPrConfirmBack',
        'RefundPrConfirmResult',
        'RefundPrFinished',
      ],
    },
    {
      title: 'workbench.wxsq',
      count: 'repairGoodsApplyCount',
      lists: ['RepairPrSubmit', 'RepairPrFinished'],
    },
  ],
} satisfies Record<string, Kind[]>;

export type Segment = keyof typeof MENU;

const WITH_INQUIRIES = [SHOP_TYPE_ENTERPRISE, SHOP_TYPE_POINTS];

/** What there is to do in a mall of that kind. Channels know neither inquiries nor quotations. */
export function kindsOf(segment: Segment, shopType: number | undefined): Kind[] {
  const kinds: Kind[] = MENU[segment] ?? [];
  if (segment !== 'transaction' || WITH_INQUIRIES.includes(Number(shopType))) return kinds;
  return kinds.filter(({count}) => count === 'purchaseOrderCount');
}
