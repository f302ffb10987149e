import {AFTER_SALE_KINDS, type AfterSaleKind} from '@/services/afterSale';
import {formatMessage, joinTexts, type TextId} from '@/services/text';

/** A label made of pieces, some of which begin small in English and with a blank. */
export function labelOf(...ids: TextId[]): string {
  const label = joinTexts(...ids.map(id => formatMessage({id}).trim()));
  return label.slice(0, 1).toUpperCase() + label.slice(1);
}

/** What becomes of the goods, and what is told of it: "退货数量", "换货发货". */
export const kindText = (kind: AfterSaleKind, id: TextId) => labelOf(AFTER_SALE_KINDS[kind].name, id);
