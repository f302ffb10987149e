import type {Key} from 'react';
import {arrayGroupsByCount} from './utilities';

/** What stands side by side in a list, with the place of its first item. */
export type Line<Item> = {key: string; items: Item[]; start: number};

/** Two items may share an id, for example when one has moved to the next page meanwhile. */
export function linesOf<Item>(
  list: Item[],
  columns: number,
  keyOf: (item: Item) => Key | null | undefined,
): Line<Item>[] {
  const taken = new Set<string>();
  return arrayGroupsByCount(list, columns).map((items, index) => {
    const start = index * columns;
    const name = String(keyOf(items[0]) ?? `row ${start}`);
    const key = taken.has(name) ? `${name} in row ${start}` : name;
    taken.add(key);
    return {key, items, start};
  });
}
