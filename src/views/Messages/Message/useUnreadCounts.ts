import {useCallback, useEffect, useState} from 'react';
import {PublicApi} from '@/api';
import type {MessageKind, UnreadCounts} from '@/api/types/message';
import {CODE_SUCCESS} from '@/services/request';
import {useStores} from '@/stores';
import {messageKinds} from '../kinds';

type Counts = Partial<UnreadCounts>;

const unread = (counts: Counts, kind: MessageKind) => Math.max(0, Number(counts[`${kind}Unread`]) || 0);

/** The newest message and the number of unread ones of each kind. They belong to the member who is logged in. */
export function useUnreadCounts() {
  const {accountKey} = useStores().userStore;
  const [counts, setCounts] = useState<Counts>({});

  // The main tabs outlive a login: for another member they are asked for anew. A guest has none.
  useEffect(() => {
    setCounts({});
    if (accountKey === undefined) return undefined;
    let isWanted = true;
    PublicApi.getSupportMobileMessageUnreadCount().then(
      ({code, data}) => isWanted && code === CODE_SUCCESS && setCounts(data ?? {}),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [accountKey]);

  const readOne = useCallback(
    (kind: MessageKind) =>
      setCounts(old => ({...old, [`${kind}Unread`]: Math.max(0, unread(old, kind) - 1)})),
    [],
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
