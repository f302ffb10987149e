import type {Area} from '@/api/types/area';

/** Areas in sections of their initials, in the order of the alphabet. Those without one come last. */
export function byLetter(areas: Area[]) {
  const sections = new Map<string, Area[]>();
  for (const area of areas) {
    const letter = area.firstName || '#';
    sections.set(letter, [...(sections.get(letter) ?? []), area]);
  }
  const rank = (letter: string) => (letter === '#' ? Infinity : letter.charCodeAt(0));
  return [...sections]
    .sort(([one], [other]) => rank(one) - rank(other))
    .map(([key, items]) => ({key, items}));
}
