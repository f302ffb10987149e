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

/** Whether a former price is worth showing: an empty one or 0 is none. */
export const isAmount = (amount: Amount) => Boolean(amount) && Number(amount) !== 0;
