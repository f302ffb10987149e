import {getPathFromState, getStateFromPath, type LinkingOptions} from '@react-navigation/native';
import type {AppParams} from '@/services/navigation';

const screens = {
  BottomNavigation: 'home',
  StocksSourcingDetailGroup: 'detail/:commodityId/:h5ShopId/:skuId?/:h5TeamId?',
  SubmitSuccess: 'SubmitSuccess',
};

/** The links that open a page of the app directly, with the main tabs beneath it. */
export const linking: LinkingOptions<AppParams> = {
  prefixes: ['velmora://'],
  config: {initialRouteName: 'BottomNavigation', screens},
  // A browser's address names only linked pages; the others take parameters that fit in no address. Theirs tells how many
  // pages are open: when several leave at once, the browser goes back to where there were as many.
  getPathFromState(state, options) {
    const top = state.routes[state.index ?? state.routes.length - 1];
    return top.name in screens
      ? getPathFromState({routes: [{name: top.name, params: top.params}]}, options)
      : `/?${state.routes.length}`;
  },
  // Such an address names no page; looking it up would hold up the first one.
  getStateFromPath: (path, options) => (/^\/(\?|$)/.test(path) ? undefined : getStateFromPath(path, options)),
};
