import type {ReactNode} from 'react';

/** Widths of a letter and of a Chinese or Korean sign, as shares of the text's size, and the room behind the label. */
const LETTER = 0.53;
const SIGN = 1;
const BEHIND = 8;
const WIDEST = 13;

/** How wide all labels of a column are: at least so much, and more where a language has longer words. */
export function labelWidth(labels: ReactNode[], least: number, fontSize = 12): number {
  const widths = labels.map(label =>
    typeof label === 'string'
      ? [...label].reduce((sum, sign) => sum + (sign > '\u1100' ? SIGN : LETTER) * fontSize, BEHIND)
      : 0,
  );
  return Math.max(least, Math.min(WIDEST * fontSize, Math.max(0, ...widths)));
}
