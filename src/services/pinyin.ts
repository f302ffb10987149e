import {pinyin} from 'pinyin-pro';

// The dictionary is large: only pages that sort or search by letters load this file, with `import()`.

/** The syllables of a Chinese text in plain letters; other characters stand for themselves. */
export const syllablesOf = (text: string): string[] => pinyin(text, {type: 'array', toneType: 'none'});

/** The letter that a name is sorted under: "A" to "Z", or nothing when it begins with no letter. */
export function initialOf(name: string | null | undefined): string | undefined {
  const [first = ''] = syllablesOf((name ?? '').trim());
  const letter = first.normalize('NFD').charAt(0).toUpperCase();
  return /[A-Z]/.test(letter) ? letter : undefined;
}
