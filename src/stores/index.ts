import {createContext, createElement, type ReactNode, useContext} from 'react';
import {RootStore} from './rootStore';

/** The one root store. Pages take it from `useStores`, other code from here. */
export const rootStore = new RootStore();

const StoreContext = createContext(rootStore);

/** Hands another root store to what is drawn inside it; tests do. */
export function StoreProvider({store, children}: {store: RootStore; children: ReactNode}) {
  return createElement(StoreContext.Provider, {value: store}, children);
}

export const useStores = () => useContext(StoreContext);
