import {memo} from 'react';
import {page, type RouteEntry} from '@/services/route';

const NothingAsked = page(() => import('./NothingAsked'));

type PageProps = {route: {key: string; name: string; params: object}};
type Props = Pick<RouteEntry, 'component'> & {needs: string[]; given: PageProps};

function CheckedPage({component: Page, needs, given}: Props) {
  const params: Record<string, unknown> = {...given.route.params};
  const isComplete = needs.every(name => params[name] !== undefined && params[name] !== null);
  return isComplete ? <Page {...given} /> : <NothingAsked />;
}

/** A page that is drawn only when it was opened with what it `needs`, for example goods with their id. */
export function checked<Entry extends object>(entry: Entry): Entry {
  const {component, needs} = entry as RouteEntry;
  if (!needs) return entry;
  return {
    ...entry,
    // A bare function would be named `component`, and the navigator warns of those as made anew at each drawing.
    component: memo((given: PageProps) => <CheckedPage component={component} needs={needs} given={given} />),
  };
}
