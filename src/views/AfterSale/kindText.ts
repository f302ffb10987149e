import {AFTER_SALE_KINDS, type AfterSaleKind} from '@/services/afterSale';
import {labelOf, type TextId} from '@/services/text';

/** What becomes of the goods, and what is told of it: "退货数量", "换货发货". */
export const kindText = (kind: AfterSaleKind, id: TextId) => labelOf(AFTER_SALE_KINDS[kind].name, id);
