import type {In} from './route';
import {tradeOf} from './state/trades';

const STYLE = `
  body {margin: 0; padding: 48px 24px; font-family: sans-serif; text-align: center; color: #303133}
  strong {display: block; margin: 16px 0 40px; font-size: 36px}
  button {width: 100%; padding: 14px; border: 0; border-radius: 8px; font-size: 16px; color: #fff; background: #1677ff}
`;

/** The paying service's page: it confirms the payment at one press. */
export function payPage(tradeNo: string, place: In): string {
  const {amount} = tradeOf(tradeNo, place);
  const confirm = `fetch('/pay/sample/confirm', {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({tradeNo: '${tradeNo}'}),
  }).then(() => document.querySelector('main').textContent = '支付成功')`;
  return `<!doctype html><html lang="zh"><meta name="viewport" content="width=device-width"><style>${STYLE}</style>
    <main>收银台<strong>￥${amount.toFixed(2)}</strong><button onclick="${confirm.replace(/"/g, '&quot;')}">确认支付</button></main></html>`;
}
