import {useMemo} from 'react';
import {PublicApi} from '@/api';
import type {PurchaseOrderRow} from '@/api/types/order';
import {FilteredList, type KeptFilter, type ListQuery} from '@/components/FilteredList';
import {formatMessage} from '@/services/text';
import {ALL_ORDERS, orderFilters, orderQuery} from './filters';
import {RecordCard} from './RecordCard';

const kept: KeptFilter = {};

const ask = (query: ListQuery) => PublicApi.getOrderMobileProcurementOrderList(orderQuery(query));
const row = (order: PurchaseOrderRow) => <RecordCard order={order} />;

/** All purchase orders, whatever their state. */
export default function OrderRecords() {
  const tabs = useMemo(() => [{key: 'all', title: '', ask}], []);
  return (
    <FilteredList
      refreshOnReturn
      title={formatMessage({id: 'workbench.orderRecords'})}
      tabs={tabs}
      searchHint={formatMessage({id: 'workbench.purchaseOrder.common.listItem.search.placeholder'})}
      groups={orderFilters()}
      firstChoice={ALL_ORDERS}
      kept={kept}
      row={row}
      empty={formatMessage({id: 'workbench.zanwushuju~'})}
    />
  );
}
