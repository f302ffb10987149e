import {useCallback, useEffect, useRef, useState} from 'react';
import type {Area} from '@/api/types/area';
import type {AreaLevel} from '@/services/deliveryTo';
import {CODE_SUCCESS} from '@/services/request';
import type {AreaLevels} from './levels';
import {useAreaAnswers} from './useAreaAnswers';

type Column = {areas: Area[]; chosen: number};
type Wheels = {columns: Column[]; phase: 'loading' | 'failed' | 'ready'};

/** Columns of areas, each within what the one before it has chosen. They start from `value` at each opening. */
export function useAreaWheels(levels: AreaLevels, value: AreaLevel[], isOpen: boolean) {
  const [{columns, phase}, setWheels] = useState<Wheels>({columns: [], phase: 'loading'});
  const ask = useAreaAnswers(levels);
  const latest = useRef({levels, value});
  latest.current = {levels, value};
  /** A later turn makes the answers to an earlier one void. */
  const turns = useRef(0);

  /** Asks for the levels below the given columns. In each the first area is chosen, or the owner's. */
  const fill = useCallback(
    async (upper: Column[]) => {
      const current = ++turns.current;
      const filled = [...upper];
      setWheels({columns: upper, phase: 'loading'});
      while (filled.length < latest.current.levels.length) {
        const above = filled.at(-1);
        const reply = await ask(filled.length, above?.areas[above.chosen].code ?? '').catch(() => null);
        if (current !== turns.current) return;
        if (reply?.code !== CODE_SUCCESS) {
          setWheels({columns: filled, phase: 'failed'});
          return;
        }
        const areas = reply.data ?? [];
        if (!areas.length) break;
        const own = areas.findIndex(({code}) => code === latest.current.value[filled.length]?.code);
        filled.push({areas, chosen: Math.max(0, own)});
      }
      setWheels({columns: filled, phase: 'ready'});
    },
    [ask],
  );

  useEffect(() => {
    if (isOpen) fill([]);
    return () => {
      turns.current++;
    };
  }, [isOpen, fill]);

  function turn(level: number, chosen: number) {
    const column = columns[level];
    if (column?.areas[chosen]) fill([...columns.slice(0, level), {...column, chosen}]);
  }

  const chosen = columns.map(
    ({areas, chosen}): AreaLevel => ({code: areas[chosen].code, name: areas[chosen].name}),
  );
  return {columns, phase, chosen, turn, retry: () => fill(columns)};
}
