/**
 * The width of one of so many equal cells in a row, in per cent. Together they stay a hair below the whole: a phone
 * reckons with few digits, and where five times 20 % come out above 100 %, the last cell would wrap.
 */
export const cellWidth = (cells: number) => `${Math.floor(99_999 / cells) / 1000}%` as const;
