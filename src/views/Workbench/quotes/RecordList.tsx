import {useCallback, useMemo} from 'react';
import type {Page} from '@/api/types/common';
import type {InquiryRow, WorklistQuery} from '@/api/types/inquiry';
import type {BadgeColor} from '@/components/Badge';
import {FilteredList, type KeptFilter, type RowTools} from '@/components/FilteredList';
import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import {ALL_STATES, filterGroups, recordQuery} from './filters';
import {RecordCard} from './RecordCard';

type Opens = (row: InquiryRow, refresh: () => void) => StackEntry;

/** All that sets one list of records apart from another. */
export type RecordSettings = {
  /** Without it the search field stands in the header. */
  title?: TextId;
  searchHint: TextId;
  /** Only the cross in the field ends a search. */
  keepsSearch?: boolean;
  /** By the inner state that each shows; 0 shows all. */
  tabs: [state: number, title: TextId][];
  /** Each inner state may have an endpoint of its own. */
  endpoint: (interiorState?: number) => (query: WorklistQuery) => Promise<ApiReply<Page<InquiryRow>>>;
  hasPeriods?: boolean;
  isQuotation?: boolean;
  /** Hours have their short word. */
  hasShortHours?: boolean;
  state: (row: InquiryRow) => {color: BadgeColor; text: string};
  otherState: (row: InquiryRow) => string;
  /** Where a tap on the card leads. */
  opens: Opens;
  /** The step that can be taken from the card, by the tab in which it stands. */
  action: (row: InquiryRow, tab: number) => {label: TextId; opens: Opens} | undefined;
};

type Props = {
  list: RecordSettings;
  /** The inner state whose tab opens first. */
  tab?: number;
  keyword?: string;
  kept?: KeptFilter;
  reloadWith?: unknown;
};

/** Records of requests for quotation, or of quotations, in tabs by their next step. */
export function RecordList({list, tab, keyword, kept, reloadWith}: Props) {
  const navigation = usePageNavigation();
  const tabs = useMemo(
    () =>
      list.tabs.map(([state, title]) => ({
        key: String(state),
        title: formatMessage({id: title}),
        sets: {inner: state || undefined},
        ask: async (given: Parameters<typeof recordQuery>[0]) => {
          const query = recordQuery(given);
          const reply = await list.endpoint(query.interiorState)(query);
          // A full page is followed by another, whatever the gateway has counted.
          return {...reply, data: {...reply.data, totalCount: undefined}};
        },
      })),
    [list],
  );
  const row = useCallback(
    (item: InquiryRow, {tab, renew}: RowTools<InquiryRow>) => {
      const open = (opens: Opens) => () => {
        const {name, params} = opens(item, () => renew(item));
        (navigation.navigate as (name: string, params?: object) => void)(name, params);
      };
      const action = list.action(item, Number(tab));
      return (
        <RecordCard
          row={item}
          state={list.state(item)}
          otherState={list.otherState(item)}
          isQuotation={list.isQuotation}
          hasShortHours={list.hasShortHours}
          onPress={open(list.opens)}
          action={action && {label: formatMessage({id: action.label}), onPress: open(action.opens)}}
        />
      );
    },
    [list, navigation],
  );
  return (
    <FilteredList
      refreshOnReturn
      tabs={tabs}
      tab={tab === undefined ? undefined : String(tab)}
      keyword={keyword}
      searchHint={formatMessage({id: list.searchHint})}
      keepsSearch={list.keepsSearch}
      title={list.title && formatMessage({id: list.title})}
      groups={filterGroups(list.hasPeriods)}
      firstChoice={ALL_STATES}
      kept={kept}
      reloadWith={reloadWith}
      row={row}
      empty={formatMessage({id: 'workbench.zanwushuju~'})}
    />
  );
}
