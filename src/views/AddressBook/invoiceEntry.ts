import type {InvoiceTitle} from '@/api/types/invoice';
import {hasDefaultMark} from '@/services/hasDefaultMark';

/** An invoice title as its form holds it. */
export function invoiceEntry(stored: Partial<InvoiceTitle> = {type: 1, kind: 1}) {
  return {
    type: stored.type === 1 ? (1 as const) : (2 as const),
    kind: stored.kind === 1 ? (1 as const) : (2 as const),
    invoiceTitle: stored.invoiceTitle ?? '',
    isDefault: hasDefaultMark(stored),
    taxNo: stored.taxNo ?? '',
    bankOfDeposit: stored.bankOfDeposit ?? '',
    account: stored.account ?? '',
    address: stored.address ?? '',
    tel: stored.tel ?? '',
  };
}

export type InvoiceEntry = ReturnType<typeof invoiceEntry>;

/** What is sent of it: of a person no more than his form shows. */
export function invoiceBody({isDefault, ...entry}: InvoiceEntry): Omit<InvoiceTitle, 'id'> {
  const {type, kind, invoiceTitle} = entry;
  return {...(type === 1 ? entry : {type, kind, invoiceTitle}), isDefault: isDefault ? 1 : 0};
}
