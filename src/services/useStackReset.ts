import {CommonActions, NavigationContext} from '@react-navigation/native';
import {useCallback, useContext} from 'react';
import type {AppParams} from './navigation';
import {useWhenOnScreen} from './useWhenOnScreen';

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

type Options = {
  /** Does it at once, also when the buyer is elsewhere by now: for a login that has begun or ended. */
  anywhere?: boolean;
};

/**
 * Rewrites the page stack in one step, for flows that must not be gone back through. Pages that stay keep their state.
 * While another page lies above the calling one it waits until the buyer is back.
 */
export function useStackReset({anywhere = false}: Options = {}) {
  const page = useContext(NavigationContext);
  const whenOnScreen = useWhenOnScreen();
  const resetRoute = useCallback(
    (change: StackReset = {}) => {
      const {blackList = [], addList = [], renewed = []} = change;
      const {defaultRoute = {name: 'BottomNavigation'}} = change;
      const rewrite = () =>
        page?.dispatch(state => {
          const kept = state.routes.filter(route => !blackList.includes(route.name as keyof AppParams));
          // A main tab may be named, too; the stack has no such page, and the tabs lie in it already.
          const added = addList.filter(entry => (state.routeNames as string[]).includes(entry.name));
          const routes: object[] = kept.length + added.length ? [...kept, ...added] : [defaultRoute];
          const last = routes[routes.length - 1] as StackEntry;
          if (renewed.includes(last.name)) routes[routes.length - 1] = {...last, params: {...last.params}};
          return CommonActions.reset({...state, routes, index: routes.length - 1} as never);
        });
      if (anywhere) rewrite();
      else whenOnScreen(rewrite);
    },
    [page, whenOnScreen, anywhere],
  );
  /**
   * Back to a list when a step is done. One that lies beneath comes forward as it is; else it opens in the place of the
   * pages that are `done` with, so that no way back leads to them.
   */
  const returnTo = useCallback(
    (list: StackEntry, done: readonly (keyof AppParams)[]) =>
      void whenOnScreen(() => {
        const isOpen = page?.getState().routes.some(({name}) => name === list.name);
        if (isOpen) page?.dispatch(CommonActions.navigate(list.name));
        else resetRoute({blackList: done, addList: [list]});
      }),
    [page, whenOnScreen, resetRoute],
  );
  return {resetRoute, returnTo};
}
