import {Refusal} from '../route';

/** What a member keeps a list of, one of them being the default: addresses, invoice titles. */
type Entry = {id: number; isDefault: 0 | 1};

export function entryOf<Row extends Entry>(rows: Row[], id: number): Row {
  const row = rows.find(other => other.id === id);
  if (!row) throw new Refusal('记录不存在或已被删除');
  return row;
}

/** Puts an entry into its list, in place of the one with its id. A new default takes the mark from the old one. */
export function saveEntry<Row extends Entry>(rows: Row[], entry: Omit<Row, 'id'>, id?: number) {
  const saved = {...entry, id: id ?? Math.max(6600, ...rows.map(row => row.id)) + 1} as Row;
  if (id) rows[rows.indexOf(entryOf(rows, id))] = saved;
  else rows.push(saved);
  if (saved.isDefault) for (const row of rows) row.isDefault = row === saved ? 1 : 0;
}

export const removeEntry = <Row extends Entry>(rows: Row[], id: number) =>
  void rows.splice(rows.indexOf(entryOf(rows, id)), 1);
