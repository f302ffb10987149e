/*
 * Remembers the answers for each level and parent, so that repeated questions, even while one is
 * under way, share a request.
 */
import {useRef, useState} from 'react';
import type {Area} from '@/api/types/area';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {AreaLevels} from './levels';

/** Asks for the areas within another once, as long as the gateway answers. */
export function useAreaAnswers(levels: AreaLevels) {
  const answers = useRef(new Map<string, Promise<ApiReply<Area[]>>>()).current;
  const latest = useRef(levels);
  latest.current = levels;
  // Made once, `ask` stays the same function for effects that depend on it, yet reads the newest
  // `levels`.
  const [ask] = useState(() => (level: number, parent: string) => {
    const key = `${level} ${parent}`;
    const answer = answers.get(key) ?? latest.current[level](parent);
    answers.set(key, answer);
    const forget = () => answers.delete(key);
    // Failure codes and rejections both clear the entry, so the next question is a new request.
    answer.then(({code}) => code === CODE_SUCCESS || forget(), forget);
    return answer;
  });
  return ask;
}
