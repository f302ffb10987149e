/** A phone's own controls know its keys. */
export const pressByKey = () => {};
