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

const cents = (amount: number | string) => Math.round(Number(amount) * 100);

/** Sums and products of money, reckoned in cents: 19.9 × 3 is 59.7. */
export const addMoney = (...amounts: (number | string)[]): number =>
  amounts.reduce<number>((sum, amount) => sum + cents(amount), 0) / 100;

export const multiplyMoney = (amount: number | string, count: number): number =>
  Math.round(cents(amount) * count) / 100;
