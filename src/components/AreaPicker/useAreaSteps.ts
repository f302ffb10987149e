import {useEffect, useRef, useState} from 'react';
import type {Area} from '@/api/types/area';
import type {AreaLevel} from '@/services/deliveryTo';
import {CODE_SUCCESS} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import type {AreaLevels} from './levels';
import {useAreaAnswers} from './useAreaAnswers';

const codesOf = (areas: AreaLevel[]) => areas.map(({code}) => code).join();

/** An area that is already chosen shows the cities, which are changed more often than the province. */
const firstLevel = (areas: AreaLevel[]) => (areas.length > 1 ? 1 : 0);

/** An area chosen level by level: what is chosen so far, the level in view, and its areas. */
export function useAreaSteps(levels: AreaLevels, value: AreaLevel[], onChoose: (area: AreaLevel[]) => void) {
  const [chosen, setChosen] = useState(value);
  const [level, setLevel] = useState(firstLevel(value));
  const [followed, setFollowed] = useState(codesOf(value));
  if (codesOf(value) !== followed) {
    setFollowed(codesOf(value));
    if (codesOf(value) !== codesOf(chosen)) {
      setChosen(value);
      setLevel(firstLevel(value));
    }
  }

  const ask = useAreaAnswers(levels);
  const parent = chosen[level - 1]?.code ?? '';
  const areas = useLoaded(() => ask(level, parent), [ask, level, parent]);

  const [isWaiting, setIsWaiting] = useState(false);
  /** Whatever is pressed later makes the answer to an earlier press void. */
  const presses = useRef(0);
  useEffect(
    () => () => {
      presses.current++;
    },
    [],
  );

  function show(next: number) {
    presses.current++;
    setIsWaiting(false);
    setLevel(next);
  }

  async function choose({code, name}: Area) {
    const next = [...chosen.slice(0, level), {code, name}];
    const press = ++presses.current;
    setChosen(next);
    if (next.length === levels.length) {
      onChoose(next);
      return;
    }
    setIsWaiting(true);
    const reply = await ask(next.length, code).catch(() => null);
    if (press !== presses.current) return;
    setIsWaiting(false);
    // The request layer has said what failed; the next press asks again.
    if (reply?.code !== CODE_SUCCESS) return;
    if (reply.data?.length) setLevel(next.length);
    else onChoose(next);
  }

  return {chosen, level, areas, isWaiting, show, choose};
}
