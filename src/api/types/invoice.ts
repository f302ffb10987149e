import type {Flag} from './common';

export type InvoiceTitle = {
  id: number;
  /** 1 enterprise, 2 personal. */
  type: 1 | 2;
  /** 1 ordinary VAT invoice, 2 special VAT invoice. */
  kind: 1 | 2;
  invoiceTitle: string;
  taxNo?: string;
  bankOfDeposit?: string;
  account?: string;
  tel?: string;
  address?: string;
  isDefault: Flag;
};
