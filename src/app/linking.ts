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
  // A browser's address names only linked pages; the others take parameters that fit in no address.
  getPathFromState(state, options) {
    const top = state.routes[state.index ?? state.routes.length - 1];
    return top.name in screens
      ? getPathFromState({routes: [{name: top.name, params: top.params}]}, options)
      : '/';
  },
  // The bare address names no page; looking it up would hold up the first one.
  getStateFromPath: (path, options) => (path === '/' ? undefined : getStateFromPath(path, options)),
};
