import {useCallback, useMemo, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {StatusOption} from '@/api/types/order';
import {FilteredList, type OptionGroup, type RowTools} from '@/components/FilteredList';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {CancelOrderPopup} from '../actions/CancelOrderPopup';
import type {OrdersParams} from '../routes';
import {BuyerOrderCard} from './BuyerOrderCard';
import {type ListedOrder, orderTabs, PAGE_SIZE} from './orderTabs';
import {type Period, periodsAt} from './periods';

const optionsOf = (states?: StatusOption[] | null) => states?.map(({id, text}) => ({value: id, name: text}));

/** All orders of the buyer, by what they wait for. */
export default function MycommodityList({route}: PageProps<OrdersParams, 'MycommodityList'>) {
  const navigation = usePageNavigation();
  const {Index = 0, keyword} = route.params;
  // The way back from an order's page names the tab alone: the search stays.
  const wanted = useRef(keyword);
  wanted.current = keyword ?? wanted.current;

  const [periods] = useState(() => periodsAt(new Date()));
  const tabs = useMemo(() => orderTabs(periods), [periods]);
  const states = useLoaded(() => PublicApi.getOrderMobileBuyerPageItems(), [], {refreshOnReturn: true});

  const [cancelled, setCancelled] = useState<{order: ListedOrder; tools: RowTools<ListedOrder>}>();
  const [isCancelling, setIsCancelling] = useState(false);
  const row = useCallback(
    (order: ListedOrder, tools: RowTools<ListedOrder>) => (
      <BuyerOrderCard
        order={order}
        tools={tools}
        onCancel={() => {
          setCancelled({order, tools});
          setIsCancelling(true);
        }}
      />
    ),
    [],
  );

  return (
    <>
      <FilteredList
        tabs={tabs}
        tab={String(Index)}
        keyword={wanted.current}
        searchHint={formatMessage({id: 'order.ple.search'})}
        back={
          <Tappable
            accessibilityLabel={formatMessage({id: 'common.fanhui'})}
            hitSlop={10}
            onPress={() => navigation.popTo('BottomNavigation')}
          >
            <Icons name="arrowleft" size={24} color={science.colors.text} />
          </Tappable>
        }
        groups={groupsOf(periods, states.data)}
        filterTitle={formatMessage({id: 'common.shaixuan'})}
        pageSize={PAGE_SIZE}
        row={row}
        keyOf={({orderId}) => orderId}
        wordOf={({orderNo}) => orderNo}
        refreshOnReturn
        canPull={false}
        empty={formatMessage({id: 'order.none'})}
      />
      <CancelOrderPopup
        visible={isCancelling}
        orderId={cancelled?.order.orderId}
        onClose={() => setIsCancelling(false)}
        onCancelled={() => cancelled?.tools.renew(cancelled.order)}
        recheck={async () => {
          const now = await cancelled?.tools.renew(cancelled.order);
          if (!now?.showCancel) setIsCancelling(false);
        }}
      />
    </>
  );
}

function groupsOf(
  periods: Period[],
  states?: {outerStatus: StatusOption[]; innerStatus: StatusOption[]} | null,
): OptionGroup[] {
  return [
    {
      key: 'period',
      title: formatMessage({id: 'order.time.according'}),
      options: periods.map(({id, name}) => ({value: id, name})),
    },
    {
      key: 'outer',
      title: formatMessage({id: 'order.status.out'}),
      options: optionsOf(states?.outerStatus),
      isFolded: true,
    },
    {
      key: 'inner',
      title: formatMessage({id: 'order.status.inner'}),
      options: optionsOf(states?.innerStatus),
      isFolded: true,
    },
  ];
}
