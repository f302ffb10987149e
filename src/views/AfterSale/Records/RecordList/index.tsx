import {useCallback, useMemo} from 'react';
import type {StatusLists} from '@/api/types/afterSale';
import {FilteredList, type OptionGroup, type RowTools} from '@/components/FilteredList';
import {periodOptions} from '@/components/FilterModal';
import {addMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {StackEntry} from '@/services/useStackReset';
import {kindOfPage} from '../../kindOfPage';
import {KindSwitch} from './KindSwitch';
import {PAGE_SIZE, recordsQuery} from './query';
import {RecordCard} from './RecordCard';
import {RECORDS, type RecordedApplication, type RecordSettings} from './records';

type Props = {route: {name: 'RefundRecords' | 'ExchangeRecords' | 'RepairRecords'}};

/** All returns, exchanges or repairs of the buyer, each with its next step. */
export default function RecordList({route: {name}}: Props) {
  const navigation = usePageNavigation();
  const kind = kindOfPage(name);
  // Rows and settings are of the same kind.
  const records = RECORDS[kind] as unknown as RecordSettings<RecordedApplication>;
  const states = useLoaded(() => records.states(), [records]);

  const tabs = useMemo(
    () =>
      records.tabs.map(({title, inner, outer}) => ({
        key: title,
        title: formatMessage({id: title}),
        sets: {inner, outer},
        ask: (question: Parameters<typeof recordsQuery>[0]) => records.ask(recordsQuery(question)),
      })),
    [records],
  );

  const row = useCallback(
    (application: RecordedApplication, {renew}: RowTools<RecordedApplication>) => {
      const open = ({name, params}: StackEntry) =>
        (navigation.navigate as (name: string, params?: object) => void)(name, params);
      const step = records.steps[application.innerStatus];
      return (
        <RecordCard
          row={application}
          quantity={records.counts && addMoney(...records.counts(application))}
          step={
            step && {
              label: formatMessage({id: step.label}),
              isQuiet: step.isQuiet,
              onPress: () => open(step.opens(application, () => renew(application))),
            }
          }
          onPress={() => open(records.opens(application))}
        />
      );
    },
    [records, navigation],
  );

  return (
    <FilteredList
      refreshOnReturn
      tabs={tabs}
      title={<KindSwitch kind={kind} />}
      hidesSearch
      searchHint={[
        formatMessage({id: 'shop.application.productName'}),
        formatMessage({id: 'shop.application.orderNo'}),
        formatMessage({id: 'shop.application.odd'}),
      ]
        .join('/')
        .concat(' ', formatMessage({id: 'shop.btn.sourch'}))}
      groups={groupsOf(states.data)}
      pageSize={PAGE_SIZE}
      row={row}
      keyOf={records.idOf}
    />
  );
}

function groupsOf(states?: StatusLists | null): OptionGroup[] {
  const options = (list?: StatusLists['innerStatusList'] | null) =>
    list?.map(({name, status}) => ({name, value: status}));
  const texts = 'components.filterModal.statusFilterModal' as const;
  return [
    {key: 'period', title: formatMessage({id: `${texts}.dataGroup.title`}), options: periodOptions()},
    {
      key: 'outer',
      title: formatMessage({id: `${texts}.status.1`}),
      options: options(states?.outerStatusList),
    },
    {
      key: 'inner',
      title: formatMessage({id: `${texts}.status.2`}),
      options: options(states?.innerStatusList),
    },
  ];
}
