import {type ComponentType, useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet} from 'react-native';
import {science} from '@/components/theme';

/** What draws a page. `preload` makes its code ready before it opens; what can't be had is asked for again then. */
export type PageComponent<Props> = ComponentType<Props> & {preload?: () => Promise<void>};

/** What a page finds as its parameters: a record in any case, also where its opener has given none. */
export type Given<Params> = [NonNullable<Params>] extends [never] ? object : NonNullable<Params>;

/** A page in the root stack. `Params` holds each code of its feature with the parameters that the page takes. */
export type RouteEntry<Params = Record<string, object | undefined>> = {
  [Code in keyof Params & string]: {
    code: Code;
    component: PageComponent<{route: {key: string; name: Code; params: Given<Params[Code]>}}>;
    /** The parameters without which the page has nothing to show. When one is missing, its frame says so. */
    needs?: (keyof Given<Params[Code]>)[];
    navigateOptions?: object;
    /** Reaches under the phone's own bar at the lower edge, and keeps its controls clear of it. */
    isFullScreen?: boolean;
    initialParams?: Partial<Params[Code]>;
    /** Takes the place of the code as the page's name. */
    title?: string;
  };
}[keyof Params & string];

/** For the parameters of a page that changes what its opener shows. */
export type Refreshing = {
  /** Makes the opener load anew, after each success. */
  onRefresh?: () => void;
};

type PageModule<Props> = {default: ComponentType<Props>};

/** What `import()` gives: on the phone, where all code is there, it tells the module at once. */
type Loading<Props> = Promise<PageModule<Props>> & {_result?: PageModule<Props> | Promise<PageModule<Props>>};

/** A page's code, on its way or there. */
class PageCode<Props> {
  component: ComponentType<Props> | undefined;

  constructor(private readonly load: () => Promise<PageModule<Props>>) {}

  async fetch() {
    if (this.component) return;
    const loading = this.load() as Loading<Props>;
    if (loading._result && 'default' in loading._result) this.component = loading._result.default;
    this.component = (await loading).default;
  }
}

/** Most pages are there before anybody would miss them. */
const PATIENCE = 300;

/** Says over a slow connection that the page is coming. */
function OnItsWay() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLate ? (
    <ActivityIndicator size="large" color={science.colors.primary} style={styles.middle} />
  ) : null;
}

function LatePage<Props extends object>({code, props}: {code: PageCode<Props>; props: Props}) {
  const [arrival] = useState(() => code.fetch());
  // What this page has drawn counts: the code may arrive before the effect runs, when somebody else has asked for it.
  const [isThere, setIsThere] = useState(code.component !== undefined);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    if (!isThere) arrival.then(() => setIsThere(true), setFailure);
  }, [arrival, isThere]);

  // The page's boundary tells it and offers another try, which loads anew.
  if (failure) throw failure;
  return code.component ? <code.component {...props} /> : <OnItsWay />;
}

/** A page whose code loads when it first opens, or with `preload`; in the browser from a file of its own. */
export function page<Props extends object>(load: () => Promise<PageModule<Props>>) {
  const code = new PageCode(load);
  return Object.assign((props: Props) => <LatePage code={code} props={props} />, {
    preload: () => code.fetch().catch(() => undefined),
  });
}

const styles = StyleSheet.create({middle: {flex: 1}});
