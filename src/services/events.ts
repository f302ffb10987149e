/** What pages tell one another without knowing each other. None of it carries data. */
export type AppEvent =
  | 'purchaseOrderChange'
  | 'collectCollectionChange'
  | 'collectShopChange'
  | 'menuChange'
  | 'commonMenuChange'
  /** What was sent from a page has been done after the buyer had left it. */
  | 'lateChange';

const listeners = new Map<AppEvent, Set<() => void>>();

export function sendEvent(event: AppEvent) {
  for (const listener of [...(listeners.get(event) ?? [])]) listener();
}

/** Listens until the function that it gives back is called. */
export function onEvent(event: AppEvent, listener: () => void): () => void {
  const own = listeners.get(event) ?? new Set();
  listeners.set(event, own.add(listener));
  return () => {
    own.delete(listener);
  };
}
