import type {InvoiceTitle} from '@/api/types/invoice';
import type {TextId} from '@/services/text';

export const INVOICE_KINDS: Record<InvoiceTitle['kind'], TextId> = {
  1: 'order.bill.ordinary',
  2: 'order.bill.dedicated',
};
