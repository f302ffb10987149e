import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {dateFmt} from '@/services/dates';
import {multiplyMoney, roundMoney} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {BillView} from '../bill/BillView';
import {BILL_TYPE} from '../bill/types';
import {ReadPage} from '../ReadPage';
import type {WarehouseParams} from '../routes';

/** The same in every language. */
const TITLE = '退款明细';

/** A warehouse bill, by its id or by its number. */
export default function BillDetails({route: {params}}: PageProps<WarehouseParams, 'BillDetails'>) {
  const {billId, invoicesNo = ''} = params;
  const found = useLoaded(() => {
    if (!billId && !invoicesNo) return undefined;
    return PublicApi.getWarehouseMobileInvoicesDetails({invoicesId: String(billId ?? ''), invoicesNo});
  }, [billId, invoicesNo]);
  return (
    <ReadPage title={TITLE}>
      <Loaded of={found}>
        {bill => {
          const type = BILL_TYPE[bill.invoicesTypeId];
          return (
            <BillView
              typeName={type && formatMessage({id: type.name})}
              warehouse={bill.inventoryName}
              time={bill.transactionTime ? dateFmt(bill.transactionTime) : ''}
              bill={bill}
              lines={(bill.invoicesDetailsList ?? []).map(line => {
                const count = Number(line.storageCount) || Number(line.shipmentQuantity) || 0;
                const amount = roundMoney(multiplyMoney(count, line.price || line.costPrice));
                return {
                  billId: line.id,
                  goodName: line.itemName,
                  productName: line.productName,
                  count,
                  amount,
                };
              })}
            />
          );
        }}
      </Loaded>
    </ReadPage>
  );
}
