import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {dateFormat} from '@/services/dates';
import {writeMoney} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {BillView} from '../bill/BillView';
import {ReadPage} from '../ReadPage';
import type {WarehouseParams} from '../routes';
import {useLeaveWhenRefused} from '../useLeaveWhenRefused';

const ORIGIN_NAMES: Record<number, TextId | undefined> = {
  1: 'stockSellStorage.dingdan',
  2: 'stockSellStorage.exchangeApplication',
  3: 'stockSellStorage.returnApplication',
  4: 'stockSellStorage.productionNotice',
  5: 'stockSellStorage.internalDocument',
};

/** The receipt with which a delivery of a purchase order came into the warehouse. */
export default function InvoicesDetail({route: {params}}: PageProps<WarehouseParams, 'InvoicesDetail'>) {
  const {param} = params;
  const receipt = useLoaded(() => PublicApi.getWarehouseMobileInvoicesDetailsByNo(param), [param]);
  const types = useLoaded(() => PublicApi.getWarehouseMobileInvoicesTypeAll(), []);
  const warehouses = useLoaded(() => PublicApi.getWarehouseMobileWarehouseAll(), []);
  useLeaveWhenRefused(receipt);
  return (
    <ReadPage title={formatMessage({id: 'stockSellStorage.billTitle'})}>
      <Loaded of={receipt}>
        {bill => (
          <BillView
            isReceipt
            typeName={types.data?.find(({id}) => id === bill.invoicesTypeId)?.name}
            warehouse={warehouses.data?.find(({id}) => id === bill.inventoryId)?.name}
            time={bill.transactionTime ? dateFormat(bill.transactionTime) : ''}
            bill={{...bill, memberName: bill.supplyMembersName}}
            originNames={ORIGIN_NAMES}
            lines={(bill.invoicesDetailsOrderResponses ?? []).map(({id, itemName, price, ...line}) => ({
              ...line,
              billId: id,
              goodName: itemName,
              count: line.productCount,
              amount: price ? writeMoney(price) : undefined,
            }))}
          />
        )}
      </Loaded>
    </ReadPage>
  );
}
