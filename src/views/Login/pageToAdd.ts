import type {Redirect} from '@/services/navigation';
import type {StackEntry} from '@/services/useStackReset';

type StackRoute = {name: string; params?: object; state?: StackState};
/** A page stack as the navigator describes it; tabs are a stack of their own inside one of its pages. */
export type StackState = {index?: number; routes: StackRoute[]; routeNames?: string[]};

/** Pages that lead through a login, and go with it. */
export const LOGIN_PAGES = ['Login', 'Role', 'ShopAndSite', 'ShopAndSiteList'];

/**
 * The page that asked for the login, if it has to be opened again. Mostly it lies beneath the login, with all that
 * was typed there; a second one would hide it.
 */
export function pageToAdd(stack: StackState, redirect: Redirect | undefined): StackEntry[] {
  if (!redirect?.name) return [];
  const beneath = stack.routes.filter(route => !LOGIN_PAGES.includes(route.name));
  const isMainTab = beneath.some(
    ({name, state}) => name === 'BottomNavigation' && state?.routeNames?.includes(redirect.name),
  );
  const onScreen = screensOf(beneath.at(-1));
  if (isMainTab || onScreen.some(route => isSamePage(route, redirect))) return [];
  return [{name: redirect.name, params: redirect.params} as StackEntry];
}

/** A page, and the tabs in it that are in front. */
function screensOf(route: StackRoute | undefined): StackRoute[] {
  if (!route) return [];
  const {routes = [], index = routes.length - 1} = route.state ?? {};
  return [route, ...screensOf(routes[index])];
}

function isSamePage(route: StackRoute, {name, params = {}}: Redirect): boolean {
  const own: Record<string, unknown> = {...route.params};
  return route.name === name && Object.entries(params).every(([field, value]) => own[field] === value);
}
