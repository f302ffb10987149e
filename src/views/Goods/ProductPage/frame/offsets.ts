export const TAB_BAR_HEIGHT = 40;

/** Where each section begins, and behind them where the last one ends. Empty until the height of each is known. */
export function offsetsOf(titles: string[], heights: ReadonlyMap<string, number>): number[] {
  if (!titles.every(title => heights.has(title))) return [];
  let top = 0;
  return [
    0,
    ...titles.map(title => {
      top += heights.get(title) ?? 0;
      return top;
    }),
  ];
}

/** The section that begins under the tab bar at a place of the scrolling. At the end it is the last one. */
export function activeSection(offsets: number[], y: number): number | undefined {
  const count = offsets.length - 1;
  if (count < 1) return undefined;
  if (y < 0) return 0;
  const next = offsets.findIndex(offset => offset - TAB_BAR_HEIGHT > y);
  return next === -1 ? count - 1 : Math.max(0, next - 1);
}
