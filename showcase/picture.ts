/** Stands in for a photo of goods: a ground with a round thing on it. */
export const picture = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><rect width="400" height="400" fill="${colour}"/><circle cx="200" cy="200" r="110" fill="#fff8"/></svg>`,
  )}`;
