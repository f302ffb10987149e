import {createContext, useContext, useMemo} from 'react';
import type {PurchaseListModel} from './PurchaseListModel';

const ListContext = createContext<PurchaseListModel | null>(null);

export const ListProvider = ListContext.Provider;

/** The list that the page shows. */
export const useList = () => useContext(ListContext)!;

/**
 * One thing of the list, inside an observer: it draws anew only when this has become another, not with every change of
 * the list.
 */
export function useWatched<Value>(read: (list: PurchaseListModel) => Value, inputs: unknown[]): Value {
  const list = useList();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what he reads by.
  return useMemo(() => list.watch(read), [list, ...inputs]).get();
}
