import {CommonActions} from '@react-navigation/native';
import {useCallback} from 'react';
import {type AppParams, usePageNavigation} from './navigation';

/** A page with the parameters that it takes. */
export type StackEntry = {
  [Code in keyof AppParams]: undefined extends AppParams[Code]
    ? {name: Code; params?: AppParams[Code]}
    : {name: Code; params: AppParams[Code]};
}[keyof AppParams];

export type StackReset = {
  /** Pages that leave the stack. */
  blackList?: readonly (keyof AppParams)[];
  /** Pages that come on top. */
  addList?: StackEntry[];
  /** Pages that get their own parameters anew, and so load anew, when one of them is on screen afterwards. */
  renewed?: readonly (keyof AppParams)[];
  /** Opens when nothing would be left. */
  defaultRoute?: StackEntry;
};

/** Rewrites the page stack in one step, for flows that must not be gone back through. Pages that stay keep their state. */
export function useStackReset() {
  const navigation = usePageNavigation();
  const resetRoute = useCallback(
    (change: StackReset = {}) => {
      const {blackList = [], addList = [], renewed = []} = change;
      const {defaultRoute = {name: 'BottomNavigation'}} = change;
      navigation.dispatch(state => {
        const kept = state.routes.filter(route => !blackList.includes(route.name as keyof AppParams));
        // A main tab may be named, too; the stack has no such page, and the tabs lie in it already.
        const added = addList.filter(entry => (state.routeNames as string[]).includes(entry.name));
        const routes: object[] = kept.length + added.length ? [...kept, ...added] : [defaultRoute];
        const last = routes[routes.length - 1] as StackEntry;
        if (renewed.includes(last.name)) routes[routes.length - 1] = {...last, params: {...last.params}};
        return CommonActions.reset({...state, routes, index: routes.length - 1} as never);
      });
    },
    [navigation],
  );
  /**
   * Back to a list when a step is done. One that lies beneath comes forward as it is; else it opens in the place of the
   * pages that are `done` with, so that no way back leads to them.
   */
  const returnTo = useCallback(
    (list: StackEntry, done: readonly (keyof AppParams)[]) => {
      const isOpen = navigation.getState().routes.some(({name}) => name === list.name);
      if (isOpen) (navigation.navigate as (name: string) => void)(list.name);
      else resetRoute({blackList: done, addList: [list]});
    },
    [navigation, resetRoute],
  );
  return {resetRoute, returnTo};
}
