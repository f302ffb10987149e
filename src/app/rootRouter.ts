import {StackActions, type StackRouter} from '@react-navigation/native';
import {isLeadingOn} from '@/services/leadOn';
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

type Stack = {routes: {key?: string}[]};
/** A step of the app bears the key of its page as `source`, one of the browser's bears none. */
type Step = {type: string; source?: string; payload?: object};

/** Steps that only the app takes. By the others a buyer also goes back himself, and may go forward again. */
const CLOSING = ['RESET', 'REPLACE', 'POP'];

/** Pages that the app has closed: a checkout that is an order by now, a form that is sent, a login. */
const closed = new Set<string | undefined>();

function rememberClosed({type, source}: Step, before: Stack, after: Stack) {
  if (!source || !(CLOSING.includes(type) || isLeadingOn())) return;
  const open = new Set(after.routes.map(({key}) => key));
  for (const {key} of before.routes) if (!open.has(key)) closed.add(key);
}

/**
 * The browser keeps each stack that there was, and its ways back and forward would bring closed pages up again. To one
 * with such a page the way forward leads nowhere, and the way back only as far down. After a reload the app no longer
 * knows the older stacks: they come without pages, and lead nowhere either.
 */
function leadPastClosed<Action extends Step>(action: Action, {routes}: Stack) {
  if (action.type !== 'RESET' || action.source) return action;
  const asked = (action.payload as Stack | undefined)?.routes;
  if (asked?.every(({key}) => !closed.has(key))) return action;
  const down = asked ? routes.length - asked.length : 0;
  return down > 0 ? StackActions.pop(down) : undefined;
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
      const step = leadPastClosed(action, state);
      // A copy is a change: with it the browser's address returns to the page on screen.
      if (!step) return {...state};
      const next = original.getStateForAction(state, leadToTab(step), options);
      if (next) rememberClosed(action, state, next);
      return next && withParams(next as typeof state);
    },
  };
}
