import {addMoney} from '@/services/money';
import type {OrderLine} from '@/services/order/lines';
import {formatMessage, joinTexts} from '@/services/text';

/** "共5件". */
export const piecesText = (lines: OrderLine[]) =>
  joinTexts(
    formatMessage({id: 'confirmOrder.commodity-all'}),
    addMoney(...lines.map(({count}) => count)),
    formatMessage({id: 'confirmOrder.commodity-piece'}),
  );
