/** A typed figure; what holds no digit is none. */
export const isFigure = (text: string) => /\d/.test(text);
