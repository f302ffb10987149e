/** Chinese characters are twice as wide as others. */
const widthOf = (name: string) =>
  [...name].reduce((width, character) => width + (/[\u4E00-\u9FA5]/.test(character) ? 2 : 1), 0);

/** Strangers see the first and the last character of a member's name; the shortest names stay as they are. */
export function maskedName(given: string | null | undefined): string {
  const name = given ?? '';
  const characters = [...name];
  return widthOf(name) <= 2 ? name : `${characters[0]}...${characters[characters.length - 1]}`;
}
