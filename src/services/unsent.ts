/** The page on which something is entered, as the navigation knows it. */
type Page = {key: string; name: string; params?: object};

export type Entries<Value> = {
  /** What the form begins with, and then what it holds. */
  value: Value;
  /** Asks a form that tells nobody of each change. */
  read?: () => Value;
  /** Names the page for as long as it is open. */
  page?: string;
  /** The data that are edited. */
  basis: string;
  /** What there was when nothing was left to send. */
  settled: string;
};

export type UnsentOptions = {
  /** Tells several entries of one page apart. */
  name?: string;
  /** What the entries are made for, where that isn't all that they begin with: a time may begin as "now". */
  basis?: unknown;
};

/** What was entered since the app started, by its page. Ids are among it: it stays in memory alone. */
let entered = new Map<string, Entries<unknown>>();

const heldBy = <Value>(entries: Entries<Value>) => entries.read?.() ?? entries.value;

/**
 * Begins with what was entered and not sent on the same page, if that had the same parameters and the data are still
 * those that were edited; otherwise with `first`.
 */
export function beginEntries<Value>(page: Page | undefined, first: Value, options: UnsentOptions = {}) {
  const {name, basis = first} = options;
  const id = JSON.stringify([page?.name, page?.params ?? {}, name]);
  const last = entered.get(id) as Entries<Value> | undefined;
  const entries: Entries<Value> = {
    value: first,
    page: page?.key,
    basis: JSON.stringify(basis),
    settled: JSON.stringify(first),
  };
  if (last && last.basis === entries.basis) {
    const value = heldBy(last);
    if (JSON.stringify(value) !== last.settled) entries.value = value;
  }
  if (page) entered.set(id, entries);
  return entries;
}

/** What was entered on a page has been taken. The page may stay, or have been left meanwhile. */
export function settleEntries(page: string) {
  for (const entries of entered.values())
    if (entries.page === page) entries.settled = JSON.stringify(heldBy(entries));
}

/** Nothing is there again, not even from pages that are still open. */
export function forgetEntries() {
  entered = new Map();
}
