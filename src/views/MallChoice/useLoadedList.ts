import {useEffect, useState} from 'react';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';

export type LoadedList<Row> = {kind: 'loading'} | {kind: 'failed'} | {kind: 'ready'; rows: Row[]};

/** A list that a page asks for once, when it first shows, and again when the buyer wants another try. */
export function useLoadedList<Row>(load: () => Promise<ApiReply<Row[]>>) {
  const [list, setList] = useState<LoadedList<Row>>({kind: 'loading'});

  useEffect(() => {
    if (list.kind !== 'loading') return;
    let isWanted = true;
    const settle = (next: LoadedList<Row>) => isWanted && setList(next);
    load().then(
      ({code, data}) => settle(code === CODE_SUCCESS ? {kind: 'ready', rows: data ?? []} : {kind: 'failed'}),
      () => settle({kind: 'failed'}),
    );
    return () => {
      isWanted = false;
    };
  }, [load, list.kind]);

  return {list, reload: () => setList({kind: 'loading'})};
}
