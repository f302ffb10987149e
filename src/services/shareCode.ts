import {getAsyncStorage, SEEN_SHARE_CODE, SHARE_CODE_NUM, setAsyncStorage} from './storage';
import {formatMessage} from './text';

/** The pages that can be shared. A copied code opens no other. */
export const SHARED_PAGES = [
  'StocksSourcingDetail',
  'StocksSourcingDetailGroup',
  'SoleSourcingDetail',
  'PointsSourcingDetail',
  'Activity',
] as const;
export type SharedPage = (typeof SHARED_PAGES)[number];

/** What lies at the gateway under a share code; all of it goes to the page that opens it. */
export type SharedRecord = {
  memberId: number;
  commodityId?: number | string;
  title: string;
  img?: string;
  commodityName?: string;
  to?: SharedPage;
  [own: string]: unknown;
};

const DIGITS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const COUNTER_LENGTH = 16;
const STEP = 10n;

export function toBase62(count: bigint): string {
  const base = BigInt(DIGITS.length);
  const rest = DIGITS[Number(count % base)];
  return count < base ? rest : toBase62(count / base) + rest;
}

/**
 * A phone's first code begins with its member and goes on by chance, so that two members, or one member on two
 * phones, do not overwrite each other's codes at the gateway.
 */
function firstCount(memberId: number | undefined): bigint {
  const places = Array.from({length: COUNTER_LENGTH}, () => Math.floor(Math.random() * 10));
  const member = String(memberId || 1);
  return BigInt(member + places.slice(member.length).join(''));
}

/** A code that this phone has not used yet. */
export async function nextShareCode(memberId: number | undefined): Promise<string> {
  const stored = String(await getAsyncStorage(SHARE_CODE_NUM));
  const count = /^\d+$/.test(stored) ? BigInt(stored) + STEP : firstCount(memberId);
  await setAsyncStorage(SHARE_CODE_NUM, String(count));
  return toBase62(count);
}

/** The text that a sharer pastes to a friend. */
export const shareText = (code: string, name = '') =>
  `👉￥${code}！ ${name} ${formatMessage({id: 'components.shareButton.copy'})}`;

export const findShareCode = (text: string): string | undefined => /👉[￥$](\S{1,99})！/u.exec(text)?.[1];

/** Whether the code copied last has been dealt with: offered, refused, or shared from here; also before a restart. */
export const wasSeen = async (code: string) => String(await getAsyncStorage(SEEN_SHARE_CODE)) === code;
export const markSeen = (code: string) => setAsyncStorage(SEEN_SHARE_CODE, code);
