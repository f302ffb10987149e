/** The width of one of so many equal cells in a row, in per cent with three decimals. */
export const cellWidth = (cells: number) => `${Number((100 / cells).toFixed(3))}%` as const;
