/** A number to so many decimals, halves upward: 1.2 + 0.1 becomes 1.3 again. */
export const roundFractional = (value: number, decimals: number) =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;
