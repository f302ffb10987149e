/** Year, month (from 1), day, hour and minute in local time. */
export type Parts = [year: number, month: number, day: number, hour: number, minute: number];

export const partsOf = (date: Date): Parts => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
];

const dateOf = ([year, month, day, hour, minute]: Parts) => new Date(year, month - 1, day, hour, minute);

const daysIn = ([year, month]: Parts) => new Date(year, month, 0).getDate();

/** The lowest and highest value of one part, where the parts before it are given. */
export function rangeOf(parts: Parts, level: number, min: Date, max: Date): [number, number] {
  const bound = (limit: Date, open: number) => {
    const ends = partsOf(limit);
    return level === 0 || ends.slice(0, level).every((end, before) => end === parts[before])
      ? ends[level]
      : open;
  };
  const highest = [0, 12, daysIn(parts), 23, 59][level];
  return [bound(min, level < 3 ? 1 : 0), bound(max, highest)];
}

/** The date nearest to the wanted parts: the 31st becomes the 30th in a shorter month. */
export function nearestDate(wanted: Parts, min: Date, max: Date): Date {
  const parts = [...wanted] as Parts;
  for (let level = 0; level < parts.length; level++) {
    const [lowest, highest] = rangeOf(parts, level, min, max);
    parts[level] = Math.min(Math.max(parts[level], lowest), highest);
  }
  return within(dateOf(parts), min, max);
}

export const within = (date: Date, min: Date, max: Date) =>
  new Date(Math.max(min.getTime(), Math.min(max.getTime(), date.getTime())));
