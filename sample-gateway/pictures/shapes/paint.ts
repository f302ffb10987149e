/** The three tones that goods are painted in. */
export type Paint = {main: string; dark: string; light: string};

/** Draws one kind of goods, standing in a field of 200 by 200. */
export type Shape = (paint: Paint) => string;

/** Repeats a piece for each of the numbers. */
export const each = (values: number[], piece: (value: number, index: number) => string) =>
  values.map(piece).join('');

export const STEEL = '#B9C2CF';
export const INK = '#2B3443';
export const WHITE = '#FFFFFF';
