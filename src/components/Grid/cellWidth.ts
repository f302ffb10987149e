/** The width of one of so many equal cells in a row, in per cent with three decimals: rounded up, the last would wrap. */
export const cellWidth = (cells: number) => `${Math.floor(100_000 / cells) / 1000}%` as const;
