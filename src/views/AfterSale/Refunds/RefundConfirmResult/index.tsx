import {AsPageHeader} from '@/components/AsPageHeader';
import {Loaded} from '@/components/Loaded';
import {useApplication} from '@/services/afterSale';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {RefundLineList} from '../RefundLineList';
import type {AfterSaleRefundsParams} from '../routes';

/** The vendor has paid back: the buyer looks through it, line by line, and says whether it has come. */
export default function RefundConfirmResult({
  route,
}: PageProps<AfterSaleRefundsParams, 'RefundConfirmResult'>) {
  const navigation = usePageNavigation();
  const {returnId, onRefresh} = route.params;
  const application = useApplication('refund', returnId);
  return (
    <AsPageHeader title={formatMessage({id: 'shop.receiptWait.refund'})}>
      <Loaded of={application} isEmpty={({refundList}) => !refundList?.length}>
        {({refundList}) => (
          <RefundLineList
            lines={refundList}
            onConfirm={({detailList}) =>
              navigation.navigate('RefundConfirmTransferred', {
                data: detailList ?? [],
                onRefresh() {
                  onRefresh?.();
                  application.reload();
                },
              })
            }
          />
        )}
      </Loaded>
    </AsPageHeader>
  );
}
