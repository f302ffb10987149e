/** What has no letter of its own. */
export const OTHERS = '#';

/** Things in sections of their initials, in the order of the alphabet. Those without a letter come last. */
export function byLetter<Item>(items: Item[], letterOf: (item: Item) => string | null | undefined) {
  const sections = new Map<string, Item[]>();
  for (const item of items) {
    const letter = letterOf(item) || OTHERS;
    sections.set(letter, [...(sections.get(letter) ?? []), item]);
  }
  const rank = (letter: string) => (letter === OTHERS ? Infinity : letter.charCodeAt(0));
  return [...sections]
    .sort(([one], [other]) => rank(one) - rank(other))
    .map(([key, grouped]) => ({key, items: grouped}));
}
