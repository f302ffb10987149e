import {BACK_GATEWAY} from '@/settings';

/**
 * Where a paying app only stands in, nobody tells the gateway of the payment. The sample gateway hears of it here; any
 * other knows no such call.
 */
export const confirmTrade = (tradeNo: string | null) =>
  fetch(`${BACK_GATEWAY}/pay/sample/confirm`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({tradeNo}),
  }).catch(console.warn);
