/** The lines from one place up to, and without, another. */
export type Range = {from: number; to: number};

/** In screens from the top edge: lines are built half a screen below the lower edge, and go two screens away. */
const AHEAD = 1.5;
const GONE = 3;
const BEHIND = -2;

/**
 * Which lines are to stand there when the first of them begins at `top`, so many screens `ahead`. Those that do stay
 * longer than others come.
 */
export function rangeNear(top: number, heights: number[], screen: number, now: Range, ahead = AHEAD): Range {
  let from = 0;
  let near = 0;
  let staying = 0;
  let edge = top;
  heights.forEach((height, place) => {
    if (edge < ahead * screen) near = place + 1;
    if (edge < GONE * screen) staying = place + 1;
    edge += height;
    if (edge < BEHIND * screen) from = place + 1;
  });
  return {from, to: Math.max(near, Math.min(now.to, staying))};
}
