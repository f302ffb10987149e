import {useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';

/** What the gateway takes a text for. The last suggestions stay until newer ones are there. */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState<string[]>([]);
  const calls = useRef(0);

  async function ask(name: string) {
    const call = ++calls.current;
    // Whoever types needs no message at each letter when this fails.
    const reply = await PublicApi.getSearchShopCommonGetCommodityCompletion({name}, {showError: false}).catch(
      () => null,
    );
    if (call === calls.current && reply?.code === CODE_SUCCESS && Array.isArray(reply.data))
      setSuggestions(reply.data);
  }

  function drop() {
    calls.current++;
    setSuggestions([]);
  }

  return {suggestions, ask, drop};
}
