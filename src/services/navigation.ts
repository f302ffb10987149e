import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import {useMemo} from 'react';
import {Debounced} from './debounced';
import type {Given} from './route';

/** Every page's code with its parameters; `src/app/routes.ts` fills it in. */
export type AppParams = {[Code in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Code]};

/** What a page finds in its properties. */
export type PageProps<Params, Code extends keyof Params> = {
  route: {key: string; name: Code; params: Given<Params[Code]>};
};

/** The page that asked for a login, to come back to. */
export type Redirect = {name: string; params?: object};

export const navigationRef = createNavigationContainerRef<AppParams>();

/** True from the moment the page stack is drawn with all its pages until it goes. */
export const isReadyRef = {current: false};

/**
 * `usePageNavigation` for what acts wherever the buyer is: a login that has been accepted, an offer above any page. Its
 * ways lead on from any page, also from one that he has left.
 */
export const useAnywhereNavigation = () => useNavigation<NativeStackNavigationProp<AppParams>>();

const WAYS = [
  'navigate',
  'push',
  'replace',
  'popTo',
  'goBack',
  'pop',
  'popToTop',
  'reset',
  'dispatch',
] as const;

/**
 * How pages open one another: `navigate`, `push`, `replace`, `goBack`, `setParams`, `reset`, ... From a page that the
 * buyer has left, or that lies beneath another one, no way leads on: an answer that comes late opens nothing.
 */
export function usePageNavigation() {
  const navigation = useAnywhereNavigation();
  return useMemo(() => {
    const own = {...navigation} as Record<string, unknown>;
    for (const way of WAYS) {
      const lead = own[way] as ((...where: unknown[]) => void) | undefined;
      own[way] = lead && ((...where: unknown[]) => navigation.isFocused() && lead(...where));
    }
    return own as unknown as typeof navigation;
  }, [navigation]);
}

/** Whether the page around the caller stands in one of the main tabs: there it has no way back. */
export function useIsMainTab(): boolean {
  const {type, routeNames} = usePageNavigation().getState() as {type: string; routeNames: string[]};
  return type === 'tab' && routeNames.includes('Home');
}

/**
 * Puts another page in the place of the calling one, also when a page has opened above it meanwhile, for example
 * from a tapped notification.
 */
export function useReplacePage() {
  const navigation = useAnywhereNavigation();
  const {key} = useRoute();
  return <Code extends keyof AppParams>(
    code: Code,
    ...[params]: undefined extends AppParams[Code] ? [AppParams[Code]?] : [AppParams[Code]]
  ) =>
    navigation.dispatch({
      ...StackActions.replace(code, params),
      source: key,
      target: navigation.getState().key,
    });
}

/** Opens a page from outside the pages. Before the stack is drawn it does nothing. */
export const navigate: NavigationProp<AppParams>['navigate'] = (...args: unknown[]) => {
  if (isReadyRef.current && navigationRef.isReady())
    (navigationRef.navigate as (...rest: unknown[]) => void)(...args);
};

let waiting: (() => void)[] = [];

/** Does it at once, or as soon as the stack is drawn with all its pages. */
export function whenReady(act: () => void) {
  if (isReadyRef.current) act();
  else waiting.push(act);
}

/** For the notification whose tap has started the app. */
export const navigateWhenReady = (code: keyof AppParams, params: object) =>
  whenReady(() => navigationRef.dispatch(CommonActions.navigate(code, params)));

/** The stack is drawn with all its pages. */
export function markReady() {
  isReadyRef.current = true;
  const actions = waiting;
  waiting = [];
  for (const act of actions) act();
}

/**
 * Opens a page above the current one, once however many callers ask within half a second, and tells it where the
 * buyer was. The page beneath stays as it is: what was typed there is still there after a new login. A page that is open
 * already, for example beneath the registration, opens no second time.
 */
export const dispatch = Debounced.use(
  (code: keyof AppParams) => {
    if (!isReadyRef.current || !navigationRef.isReady()) return;
    const current = navigationRef.getCurrentRoute() as Redirect | undefined;
    const isOpen = navigationRef.getRootState()?.routes.some(({name}) => name === code);
    if (!current || isOpen) return;
    const redirect: Redirect = {name: current.name, params: current.params};
    navigationRef.dispatch(StackActions.push(code, {redirect}));
  },
  500,
  true,
);
