import type {StackRouter} from '@react-navigation/native';
import {navigationRef} from '@/services/navigation';

type Router = ReturnType<typeof StackRouter>;

type Page = {name: string; params?: object};
type NavigateAction = {type: 'NAVIGATE'; payload: Page & {pop?: boolean}};
/** `source`: the key of the page that pushes. */
type PushAction = {type: 'PUSH'; payload: Page; source?: string};

/** The main tabs that pages ask for by name, and what opens in a mall that has no such tab. */
const TABS: Record<string, {page?: string} | undefined> = {Home: {}, PurchaseOrder: {page: 'Purchase'}};

function targetOf({name, params}: Page): Page {
  const tab = TABS[name];
  if (!tab) return {name, params};
  const mainTabs = navigationRef.getRootState()?.routes.find(route => route.name === 'BottomNavigation');
  const isMissing = mainTabs?.state?.routeNames?.includes(name) === false;
  if (isMissing && tab.page) return {name: tab.page, params};
  return {name: 'BottomNavigation', params: {screen: name, params}};
}

/** The same link makes its parameters anew for each tap, with all that lies within them. */
const saySame = (one: object = {}, other: object = {}) => JSON.stringify(one) === JSON.stringify(other);

/** The second of two quick taps still falls on the page that the first one has just covered. */
const isSecondTap = (top: Page & {key: string}, {payload, source}: PushAction) =>
  source !== undefined &&
  source !== top.key &&
  top.name === payload.name &&
  saySame(top.params, payload.params);

function leadToTab<Action extends {type: string}>(action: Action): Action {
  if (action.type !== 'NAVIGATE') return action;
  const {payload} = action as unknown as NavigateAction;
  return {...action, payload: {...payload, ...targetOf(payload), pop: true}};
}

/** Whatever has opened a page, `route.params` is there. */
function withParams<State extends {routes: {params?: object}[]}>(state: State): State {
  if (state.routes.every(({params}) => params)) return state;
  return {...state, routes: state.routes.map(route => (route.params ? route : {...route, params: {}}))};
}

/**
 * How pages open one another: `navigate` to a page that lies beneath goes back to it and closes what is above; a
 * tab's name brings the main tabs forward on that tab; `push` adds a page, once for a double tap.
 */
export function rootRouter(original: Router): Partial<Router> {
  return {
    getInitialState: options => withParams(original.getInitialState(options)),
    getRehydratedState: (state, options) => withParams(original.getRehydratedState(state, options)),
    getStateForAction(state, action, options) {
      if (action.type === 'PUSH' && isSecondTap(state.routes[state.index], action as PushAction))
        return state;
      const next = original.getStateForAction(state, leadToTab(action), options);
      return next && withParams(next as typeof state);
    },
  };
}
