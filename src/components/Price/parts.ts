export type Amount = number | string | null | undefined;

/**
 * Which amounts are cut at their point into a large and a small part, with ".00" where they have no decimals:
 * every one, only those that come as texts, or those and the number 0. Other numbers stay whole, as they are.
 */
export type DecimalRule = 'all' | 'texts' | 'textsAndZero';

/** What stands large and what small behind it; nothing when there is no amount to show. */
export function priceParts(amount: Amount, rule: DecimalRule): {large: string; small: string} | null {
  const isMissing = amount === null || amount === undefined || amount === '';
  if (isMissing && rule !== 'all') return null;
  const isWhole =
    typeof amount === 'number' && (rule === 'texts' || (rule === 'textsAndZero' && amount !== 0));
  if (isWhole) return {large: String(amount), small: ''};
  const [whole, decimals] = String(amount ?? '').split('.');
  return {large: whole || '0', small: `.${decimals || '00'}`};
}

/** An empty amount and 0 are none. */
export const isAmount = (amount: Amount) => Boolean(amount) && Number(amount) !== 0;

const toNumber = (amount: Amount) => Number(String(amount ?? '').replace(/,/g, ''));

/** A former price is worth a look when there was one, and it was another. */
export const isFormer = (former: Amount, amount: Amount) =>
  isAmount(former) && toNumber(former) !== toNumber(amount);
