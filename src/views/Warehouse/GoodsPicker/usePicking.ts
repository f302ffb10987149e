import {useUnsent} from '@/services/useUnsent';

export type PickingRules<Goods, Line> = {
  /** Lines chosen earlier. */
  value: Line[];
  keyOf: (line: Line) => number;
  /** A new line for goods. The key is free, for lines that need one of their own. */
  lineOf: (goods: Goods, key: number) => Line;
  /** Each goods stand in one line at most, which has their id as its key. */
  isOnce?: boolean;
};

export type Picking<Goods, Line> = ReturnType<typeof usePicking<Goods & {id: number}, Line>>;

/**
 * Goods that become lines of a document. Goods that are ticked wait until they are taken, also while a search shows
 * others. A line stays until it is removed, but only those that are kept belong to the result. Who leaves the page
 * finds all of it again.
 */
export function usePicking<Goods extends {id: number}, Line>(rules: PickingRules<Goods, Line>) {
  const {value, keyOf, lineOf, isOnce = false} = rules;
  const [lines, setLines] = useUnsent(value, {name: 'lines'});
  const [keptKeys, setKept] = useUnsent(value.map(keyOf), {name: 'kept'});
  const [ticked, setTicked] = useUnsent<Goods[]>([], {name: 'ticked'});
  const kept: ReadonlySet<number> = new Set(keptKeys);

  const hasLine = (id: number) => isOnce && lines.some(line => keyOf(line) === id);
  const isTicked = ({id}: Goods) => ticked.some(goods => goods.id === id) || (hasLine(id) && kept.has(id));

  function toggleKept(key: number) {
    const next = new Set(kept);
    if (!next.delete(key)) next.add(key);
    setKept([...next]);
  }
  function tick(goods: Goods) {
    if (hasLine(goods.id)) toggleKept(goods.id);
    else if (isTicked(goods)) setTicked(ticked.filter(({id}) => id !== goods.id));
    else setTicked([...ticked, goods]);
  }
  /** Where each goods stand once, a line that was unticked among them goes. */
  const staying = isOnce ? lines.filter(line => kept.has(keyOf(line))) : lines;
  function add(goods: Goods[]) {
    const last = Math.max(0, ...lines.map(keyOf));
    const added = goods.map((one, index) => lineOf(one, last + 1 + index));
    setLines([...staying, ...added]);
    setKept([...kept, ...added.map(keyOf)]);
    setTicked([]);
  }

  return {
    lines,
    ticked,
    /** As many as there are with those that are only ticked. */
    count: staying.length + ticked.length,
    isTicked,
    tick,
    add,
    takeTicked: () => add(ticked),
    change: (changed: Line) =>
      setLines(old => old.map(line => (keyOf(line) === keyOf(changed) ? changed : line))),
    remove: (key: number) => setLines(lines.filter(line => keyOf(line) !== key)),
    isKept: (line: Line) => kept.has(keyOf(line)),
    toggleKept,
    result: () => lines.filter(line => kept.has(keyOf(line))),
  };
}
