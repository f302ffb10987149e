type Run = {text: string; isMarked: boolean};

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  '#39': "'",
  nbsp: ' ',
};
const readEntities = (text: string) => text.replace(/&(#?\w+);/g, (whole, name) => ENTITIES[name] ?? whole);

/**
 * A goods name as runs of text, those within a `span` marked; of any other element only the text stays. The cards stand
 * on the first page, which does without an HTML reader: names hold nothing but such marks.
 */
export function markedRuns(name: string): Run[] {
  if (!/[<&]/.test(name)) return [{text: name, isMarked: false}];
  let depth = 0;
  const runs: Run[] = [];
  for (const part of name.split(/(<\/?[a-z][^<>]*>)/i)) {
    const [isTag, slash, tag] = part.match(/^<(\/?)([a-z]\w*)[^<>]*>$/i) ?? [];
    if (!isTag) runs.push({text: readEntities(part), isMarked: depth > 0});
    else if (tag.toLowerCase() === 'span') depth = Math.max(0, depth + (slash ? -1 : 1));
  }
  return runs.filter(({text}) => text !== '');
}

export const plainName = (name: string) =>
  markedRuns(name)
    .map(({text}) => text)
    .join('');
