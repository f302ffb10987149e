import type {TextId} from '@/services/text';

/** The levels that evaluations are filtered by: what the gateway calls each, and the stars that count for it. */
export const STAR_LEVELS: {starLevel: number; label: TextId; stars: number[]}[] = [
  {starLevel: 0, label: 'stocksSourcing.quanbu', stars: [1, 2, 3, 4, 5]},
  {starLevel: 3, label: 'stocksSourcing.haoping', stars: [4, 5]},
  {starLevel: 2, label: 'stocksSourcing.zhongping', stars: [3]},
  {starLevel: 1, label: 'stocksSourcing.chaping', stars: [1, 2]},
];

const [ALL, GOOD] = STAR_LEVELS;
export const GOOD_LEVEL = GOOD.starLevel;

type Summary = {rows?: {star: number; sum: number}[] | null} | null | undefined;

/** How many evaluations have one of the stars. */
export const countOf = (summary: Summary, {stars}: {stars: number[]}): number =>
  (summary?.rows ?? [])
    .filter(({star}) => stars.includes(Number(star)))
    .reduce((total, {sum}) => total + Number(sum || 0), 0);

/** The share of good evaluations, in whole percent. */
export const praiseRateOf = (summary: Summary): number =>
  Math.floor((countOf(summary, GOOD) * 100) / (countOf(summary, ALL) || 1));
