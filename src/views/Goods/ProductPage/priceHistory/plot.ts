export type ChartPoint = {label: string; value: number};

const STEPS = [1, 2, 2.5, 5, 10];
const MOST_LINES = 4;

/** Round values for the lines of a scale that holds all of the points: 9.2 to 12.6 has 8, 10, 12 and 14. */
export function scaleOf(values: number[]): number[] {
  const low = Math.min(...values);
  const high = Math.max(...values);
  const rough = (high - low || Math.abs(high) || 1) / MOST_LINES;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * (STEPS.find(size => size * power >= rough) ?? 10);
  const first = Math.floor(low / step);
  const last = Math.max(first + 1, Math.ceil(high / step));
  return Array.from({length: last - first + 1}, (_, index) =>
    Number(((first + index) * step).toPrecision(12)),
  );
}

/** The points that get a label on an axis with room for so many, evenly spread. */
export function labelledPlaces(count: number, room: number): number[] {
  const step = Math.max(1, Math.ceil(count / room));
  return Array.from({length: Math.ceil(count / step)}, (_, index) => index * step);
}
