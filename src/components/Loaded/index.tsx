import type {ReactNode} from 'react';
import {Empty} from '@/components/Empty';
import {LoadMore} from '@/components/LoadMore';
import {NetworkRetry} from '@/components/NetworkRetry';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props<Data> = {
  /** What `useLoaded` gives. */
  of: LoadedAnswer<Data>;
  /** Stands where the gateway has nothing: a text, or an element of the page's own; null leaves the place out. */
  empty?: ReactNode;
  /** Decides what counts as nothing, where that is more than no record or no rows. */
  isEmpty?: (data: NonNullable<Data>) => boolean;
  placeholder?: ReactNode;
  /** One section of a page: a failure takes a line, not the page. */
  isSection?: boolean;
  children: (data: NonNullable<Data>) => ReactNode;
};

/** The answer to a call, or what stands in its place: a placeholder, a failure with another try, "nothing here". */
export function Loaded<Data>({of: answer, isEmpty = hasNoRows, ...props}: Props<Data>) {
  const {empty, placeholder = <SkeletonBlock.Card row={3} />, isSection, children} = props;
  const {data, phase, why, reload} = answer;
  if (data !== undefined && data !== null && !isEmpty(data)) return children(data);
  if (phase === 'loading') return placeholder;
  if (phase !== 'failed') return <Nothing fills={!isSection}>{empty}</Nothing>;
  return isSection ? <LoadMore onRetry={reload} /> : <NetworkRetry isTimeout why={why} onRetry={reload} />;
}

function hasNoRows(data: object | string | number | boolean | bigint | symbol) {
  const rows = typeof data === 'object' && 'data' in data && 'totalCount' in data ? data.data : data;
  return Array.isArray(rows) ? !rows.length : !rows;
}

type NothingProps = {
  /** Stands in the middle of a page that has nothing else. */
  fills?: boolean;
  children?: ReactNode;
};

/** "Nothing here", in the page's own words or with an element of its own. */
export function Nothing({fills, children = formatMessage({id: 'other.info.no_any'})}: NothingProps) {
  if (typeof children !== 'string') return children;
  return <Empty description={children} customStyle={fills && {flexGrow: 1}} />;
}
