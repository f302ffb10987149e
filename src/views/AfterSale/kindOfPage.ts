import type {AfterSaleKind} from '@/services/afterSale';

/** The code of a page that all kinds share begins with its kind: "RefundApply", "ExchangeApply", "RepairApply". */
export function kindOfPage(code: string): AfterSaleKind {
  if (code.startsWith('Refund')) return 'refund';
  return code.startsWith('Exchange') ? 'exchange' : 'repair';
}
