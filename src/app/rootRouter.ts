import type {StackRouter} from '@react-navigation/native';
import {navigationRef} from '@/services/navigation';

type Router = ReturnType<typeof StackRouter>;

type Page = {name: string; params?: object};
type NavigateAction = {type: 'NAVIGATE'; payload: Page & {pop?: boolean}};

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
 * tab's name brings the main tabs forward on that tab.
 */
export function rootRouter(original: Router): Partial<Router> {
  return {
    getInitialState: options => withParams(original.getInitialState(options)),
    getRehydratedState: (state, options) => withParams(original.getRehydratedState(state, options)),
    getStateForAction(state, action, options) {
      const next = original.getStateForAction(state, leadToTab(action), options);
      return next && withParams(next as typeof state);
    },
  };
}
