import {NavigationContext, NavigationRouteContext, StackActions} from '@react-navigation/native';
import {useCallback, useContext} from 'react';

/** Closes the page around the caller and no other, also when one has opened above it meanwhile. */
export function useClosePage() {
  const page = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(
    () => page?.dispatch({...StackActions.pop(), source: key, target: page.getState().key}),
    [page, key],
  );
}
