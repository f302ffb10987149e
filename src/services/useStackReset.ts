import {CommonActions} from '@react-navigation/native';
import {useCallback} from 'react';
import {usePageNavigation} from './navigation';

export type StackEntry = {name: string; params?: object};

export type StackReset = {
  /** Pages that leave the stack. */
  blackList?: string[];
  /** Pages that come on top. */
  addList?: StackEntry[];
  /** Opens when nothing would be left. */
  defaultRoute?: StackEntry;
};

/** Rewrites the page stack in one step, for flows that must not be gone back through. Pages that stay keep their state. */
export function useStackReset() {
  const navigation = usePageNavigation();
  const resetRoute = useCallback(
    ({
      blackList = [],
      addList = [],
      defaultRoute = {name: 'BottomNavigation', params: {}},
    }: StackReset = {}) => {
      navigation.dispatch(state => {
        const kept = state.routes.filter(route => !blackList.includes(route.name));
        // A main tab may be named, too; the stack has no such page, and the tabs lie in it already.
        const added = addList.filter(entry => (state.routeNames as string[]).includes(entry.name));
        const routes = kept.length + added.length ? [...kept, ...added] : [defaultRoute];
        return CommonActions.reset({...state, routes, index: routes.length - 1} as never);
      });
    },
    [navigation],
  );
  return {resetRoute};
}
