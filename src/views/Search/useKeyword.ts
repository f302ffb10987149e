import {useState} from 'react';
import {Keyboard} from 'react-native';
import {useSearch} from '@/services/useSearch';
import {useStores} from '@/stores';
import type {SearchKind} from '@/stores/searchStore';

/** What is typed on a search page and what was searched for last, which goes into the history. */
export function useKeyword(kind?: SearchKind) {
  const {searchStore} = useStores();
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useSearch(undefined);

  function search(text: string) {
    // A tap on an earlier keyword leaves the keyboard open, over what is found.
    Keyboard.dismiss();
    const wanted = text.trim();
    // An emptied search leaves the field as it is; blanks alone are no search.
    if (wanted) setTyped(wanted);
    setKeyword(wanted || undefined);
    searchStore.recordSearch(wanted, kind);
  }

  return {typed, setTyped, keyword, search};
}
