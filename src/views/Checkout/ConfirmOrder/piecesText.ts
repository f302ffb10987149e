import {addMoney} from '@/services/money';
import {formatMessage, joinTexts} from '@/services/text';
import type {OrderLine} from '@/stores/order/lines';

/** "共5件". */
export const piecesText = (lines: OrderLine[]) =>
  joinTexts(
    formatMessage({id: 'confirmOrder.commodity-all'}),
    addMoney(...lines.map(({count}) => count)),
    formatMessage({id: 'confirmOrder.commodity-piece'}),
  );
