import type {In} from './route';
import {AGREEMENT_PAGE, agreementOf} from './state/eAccounts';
import {CONTRACT_PAGE} from './state/purchaseOrders';
import {FACE_PAGE} from './state/signatures';
import {PAY_PAGE, tradeOf} from './state/trades';

type Page = {
  title: string;
  text: string;
  /** Without it there is nothing left to confirm. */
  button?: string;
  /** Who hears of it, and what. */
  path?: string;
  body?: object;
  done?: string;
};

const STYLE = `
  body {margin: 0; padding: 48px 24px; font-family: sans-serif; text-align: center; color: #303133}
  strong {display: block; margin: 16px 0 40px; font-size: 36px}
  button {width: 100%; padding: 14px; border: 0; border-radius: 8px; font-size: 16px; color: #fff; background: #1677ff}
`;

/** Pages of outside services, each with the one thing that it confirms. */
const PAGES: Record<string, (query: URLSearchParams, place: In) => Page> = {
  [PAY_PAGE](query, place) {
    const tradeNo = query.get('tradeNo') ?? '';
    return {
      title: '收银台',
      text: `￥${tradeOf(tradeNo, place).amount.toFixed(2)}`,
      button: '确认支付',
      path: '/pay/sample/confirm',
      body: {tradeNo},
      done: '支付成功',
    };
  },
  [AGREEMENT_PAGE](query, place) {
    const no = query.get('no') ?? '';
    const signed = agreementOf(no, place);
    if (signed) return {title: '电子协议', text: signed};
    return {
      title: '电子协议',
      text: '支付服务协议',
      button: '同意并签约',
      path: '/pay/sample/sign',
      body: {no},
      done: '签约成功',
    };
  },
  [CONTRACT_PAGE]: query => ({title: '采购合同', text: query.get('no') ?? ''}),
  [FACE_PAGE]: query => ({
    title: '身份验证',
    text: '支付宝',
    button: '授权并验证',
    path: '/order/sample/face',
    body: {no: query.get('no')},
    done: '验证成功',
  }),
};

/** Whatever an address holds stays a text. */
const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** The page at an address of the gateway's own, if there is one. */
export function drawPage({pathname, searchParams}: URL, place: In): string | undefined {
  const page = PAGES[pathname]?.(searchParams, place);
  if (!page) return undefined;
  const {title, text, button, path, body, done} = page;
  const confirm = `fetch('${path}', {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(${JSON.stringify(body)}),
  }).then(() => document.querySelector('main').textContent = '${done}')`;
  const control = button ? `<button onclick="${escaped(confirm)}">${button}</button>` : '';
  return `<!doctype html><html lang="zh"><meta name="viewport" content="width=device-width"><style>${STYLE}</style>
    <main>${title}<strong>${escaped(text)}</strong>${control}</main></html>`;
}
