import {useCallback} from 'react';
import {PublicApi} from '@/api';
import type {MessageKind, UnreadCounts} from '@/api/types/message';
import {useFollowing} from '@/services/useFollowing';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {messageKinds} from '../kinds';

type Counts = Partial<UnreadCounts>;

const unread = (counts: Counts, kind: MessageKind) => Math.max(0, Number(counts[`${kind}Unread`]) || 0);

const NONE: Counts = {};

/**
 * The newest message and the number of unread ones of each kind, asked for whenever the page comes into view: others
 * arrive meanwhile. They belong to the member who is logged in; a guest has none.
 */
export function useUnreadCounts() {
  const {accountKey} = useStores().userStore;
  const {data} = useLoaded(
    () => (accountKey === undefined ? undefined : PublicApi.getSupportMobileMessageUnreadCount()),
    [accountKey],
    {refreshOnReturn: true},
  );
  const [counts, setCounts] = useFollowing<Counts>(data ?? NONE);

  const readOne = useCallback(
    (kind: MessageKind) =>
      setCounts(old => ({...old, [`${kind}Unread`]: Math.max(0, unread(old, kind) - 1)})),
    [setCounts],
  );
  const readAll = () =>
    setCounts(old => ({...old, ...Object.fromEntries(messageKinds.map(({word}) => [`${word}Unread`, 0]))}));

  return {
    rows: messageKinds.map(kind => ({
      kind,
      newest: counts[`${kind.word}Message`] ?? '',
      unread: unread(counts, kind.word),
    })),
    total: messageKinds.reduce((sum, {word}) => sum + unread(counts, word), 0),
    readOne,
    readAll,
  };
}
