import type {WorklistQuery} from '@/api/types/inquiry';
import type {Choice, ListQuery, OptionGroup} from '@/components/FilteredList';
import {dateOption, type Period, periodOptions} from '@/components/FilterModal';
import {formatMessage, type TextId} from '@/services/text';

/** Stands for all states. */
const ALL = 90;

type States = [code: number, name: TextId][];

const OUTER_STATES: States = [
  [ALL, 'workbench.suoyouzhuangtai'],
  [1, 'workbench.SubmitRfq'],
  [2, 'workbench.daitijiaobaojia'],
  [3, 'workbench.ConfirmQuote'],
  [4, 'workbench.baojiatongguo'],
  [5, 'workbench.baojiabutongguo'],
];
const INNER_STATES: States = [
  [ALL, 'workbench.suoyouzhuangtai'],
  [1, 'workbench.daitijiaoshenhe'],
  [2, 'workbench.daishenheyiji'],
  [3, 'workbench.daishenheerji'],
  [4, 'workbench.daitijiao'],
  [5, 'workbench.shenhetongguo'],
  [6, 'workbench.shenhebutongguo'],
];

export const ALL_STATES: Choice = {outer: ALL, inner: ALL};

const options = (states: States) => states.map(([value, id]) => ({value, name: formatMessage({id})}));

/** What records of requests and quotations can be filtered by. */
export function filterGroups(hasPeriods = false): OptionGroup[] {
  const states = [
    {key: 'outer', title: formatMessage({id: 'workbench.waibuzhuangtai'}), options: options(OUTER_STATES)},
    {key: 'inner', title: formatMessage({id: 'workbench.neibuzhuangtai'}), options: options(INNER_STATES)},
  ];
  const title = formatMessage({id: 'components.filterModal.statusFilterModal.dataGroup.title'});
  return hasPeriods ? [{key: 'period', title, options: periodOptions()}, ...states] : states;
}

/** The name of a record's outer state, or of its inner one where it has no outer state. */
export function stateNameOf({externalState, interiorState}: {externalState?: number; interiorState: number}) {
  const [states, code] = externalState ? [OUTER_STATES, externalState] : [INNER_STATES, interiorState];
  const name = states.find(([state]) => state === code)?.[1];
  return name ? formatMessage({id: name}) : '';
}

/** The chosen code, unless all states were asked for. */
const chosenState = (value: Choice[string]) => (value && value !== ALL ? Number(value) : undefined);

/** What the gateway is asked, by what is typed and chosen in the list. */
export function recordQuery({current, keyword, chosen}: ListQuery): WorklistQuery & {interiorState?: number} {
  const [start, end] = chosen.period ? dateOption(chosen.period as Period).range : [];
  const query = {
    keyword: keyword || undefined,
    externalState: chosenState(chosen.outer),
    interiorState: chosenState(chosen.inner),
    startDocumentsTime: start?.getTime(),
    endDocumentsTime: end?.getTime(),
  };
  const given = Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined));
  return {current, pageSize: 10, ...given};
}
