import Big from 'big.js';

/**
 * An amount of money as the app shows it: two decimals, groups of three digits. Extra decimals are cut. No amount,
 * or zero, gives the number 0.
 */
export function priceFormat(
  value: number | string | null | undefined,
  decimals = 2,
  point = '.',
  separator = ',',
): string | 0 {
  if (!value) return 0;
  const number = Number(String(value).replace(/[^0-9+\-.Ee]/g, ''));
  const places = Number.isFinite(Number(decimals)) ? Math.abs(decimals) : 0;
  // 15 digits are what a number holds for certain: 0.1 + 0.7 is 0.8, not 0.7999….
  const exact = Number.isFinite(number) ? Number(number.toPrecision(15)) : 0;
  const [whole, fraction = ''] = plainDecimal(places ? exact : Math.round(exact)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, separator);
  return places ? grouped + point + fraction.slice(0, places).padEnd(places, '0') : grouped;
}

/** A number without an exponent. */
function plainDecimal(value: number): string {
  const text = String(value);
  return text.includes('e')
    ? value.toLocaleString('en-US', {useGrouping: false, maximumFractionDigits: 20})
    : text;
}

/** A count with groups of three digits. */
export function numFormat(value: number | string | null | undefined): string | 0 {
  return value ? String(value).replace(/(\d)(?=(\d{3})+(?!\d))/g, '$1,') : 0;
}

/** Multiplies and divides by the same power of ten: takes the number as it is, without rounding. */
export function toFixedFix(value: number, decimals: number): number {
  const power = 10 ** decimals;
  return (value * power) / power;
}

export type Money = number | string | null | undefined;

/** The decimal itself; what is no amount counts as nothing. */
function exact(amount: Money): Big {
  const digits = String(amount ?? '').replace(/[^0-9+\-.Ee]/g, '');
  return Big(Number.isFinite(Number(digits)) && digits ? digits : 0);
}

/**
 * Sums, differences and products of money are exact: 3 × 10.125 is 30.375. Reckon with them to the end and round once,
 * with `roundMoney` or `writeMoney`, where an amount is shown or sent.
 */
export const addMoney = (...amounts: Money[]): number =>
  amounts.reduce<Big>((sum, amount) => sum.plus(exact(amount)), Big(0)).toNumber();

export const subtractMoney = (amount: Money, ...others: Money[]): number =>
  others.reduce<Big>((rest, other) => rest.minus(exact(other)), exact(amount)).toNumber();

export const multiplyMoney = (...factors: Money[]): number =>
  factors.reduce<Big>((product, factor) => product.times(exact(factor)), Big(1)).toNumber();

/** To whole cents; half a cent goes away from zero. */
export const roundMoney = (amount: Money, decimals = 2): number =>
  exact(amount).round(decimals, Big.roundHalfUp).toNumber();

/** The same as text, with all its decimals: "12.50". */
export const writeMoney = (amount: Money, decimals = 2): string =>
  exact(amount).toFixed(decimals, Big.roundHalfUp);
