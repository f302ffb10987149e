import type {WorklistQuery} from '@/api/types/inquiry';
import type {Choice, ListQuery, OptionGroup} from '@/components/FilteredList';
import {ORDER_TYPE} from '@/services/order/constants';
import {formatMessage, type TextId} from '@/services/text';
import type {StateTable} from '../../document';
import {EXTERNAL_STATE, INTERIOR_STATE} from '../orderStates';

/** Stands for all. */
const ALL = 90;
export const ALL_ORDERS: Choice = {type: ALL, outer: ALL, inner: ALL};

/** Not among the states to filter by: the list of contracts shows these orders. */
const CONTRACT = 20;
/** Here it stands for every audit. */
const PASSED = 5;

/** The texts in the order of their codes. */
const options = (names: [code: string, name: TextId | undefined][]) => [
  {value: ALL, name: formatMessage({id: 'workbench.suoyouzhuangtai'})},
  ...names
    .map(([code, id]) => ({value: Number(code), name: id ? formatMessage({id}) : ''}))
    .sort((one, other) => one.value - other.value),
];
const namesOf = (table: StateTable) =>
  Object.entries(table).map(([code, state]): [string, TextId | undefined] => [code, state?.name]);

/** What purchase orders can be filtered by. */
export const orderFilters = (): OptionGroup[] => [
  {
    key: 'type',
    title: formatMessage({id: 'workbench.caigouzhuangtai'}),
    options: options(Object.entries(ORDER_TYPE)),
  },
  {
    key: 'outer',
    title: formatMessage({id: 'workbench.waibuzhuangtai'}),
    options: options(namesOf(EXTERNAL_STATE)),
  },
  {
    key: 'inner',
    title: formatMessage({id: 'workbench.neibuzhuangtai'}),
    options: options(
      namesOf(INTERIOR_STATE)
        .filter(([code]) => Number(code) !== CONTRACT)
        .map(([code, name]) => [code, Number(code) === PASSED ? 'workbench.shenhetongguo' : name]),
    ),
  },
];

/** What the gateway is asked. State 0 is one like the others. */
export function orderQuery({current, keyword, chosen}: ListQuery): WorklistQuery & {type?: number} {
  const codes = {type: chosen.type, externalState: chosen.outer, interiorState: chosen.inner};
  const given = Object.entries(codes).filter(([, code]) => code !== undefined && code !== ALL);
  return {current, pageSize: 10, ...(keyword && {keyword}), ...Object.fromEntries(given)};
}
