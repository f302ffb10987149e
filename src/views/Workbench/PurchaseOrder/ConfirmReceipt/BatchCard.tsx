import type {OrderDeliveryBatch} from '@/api/types/order';
import {AppButton} from '@/components/AppButton';
import {formatMessage, joinTexts} from '@/services/text';
import {badgeIn} from '../../document';
import {PartCard} from '../PartCard';
import {SentGoods} from '../SentGoods';
import {BATCH_STATE, HAS_COME} from './batchStates';

type Props = {batch: OrderDeliveryBatch; onShow: () => void; onConfirm: () => void};

const TEXTS = 'workbench.purchaseOrder.common.waitComfirmCollectOrderDetail.tab.1';

/** Goods that were sent together, with what was ordered, sent and taken in. */
export const BatchCard = ({batch, onShow, onConfirm}: Props) => (
  <PartCard
    title={joinTexts(formatMessage({id: `${TEXTS}.titleTextStyle`}), batch.deliveryBatch ?? '')}
    state={badgeIn(BATCH_STATE, batch.interiorState)}
    foot={
      <>
        <AppButton round size="small" onPress={onShow}>
          {formatMessage({id: `${TEXTS}.button.1`})}
        </AppButton>
        {batch.interiorState === HAS_COME && (
          <AppButton round plain size="small" type="primary" onPress={onConfirm}>
            {formatMessage({id: `${TEXTS}.button.2`})}
          </AppButton>
        )}
      </>
    }
  >
    {batch.orderDeliveryProducts?.map((goods, position) => (
      <SentGoods
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
        key={position}
        name={goods.productName}
        counts={[
          [`${TEXTS}.productSkuText.1`, goods.purchaseCount],
          [`${TEXTS}.productSkuText.2`, goods.deliverGoodsCount],
          [`${TEXTS}.productSkuText.3`, goods.differenceCount],
          [`${TEXTS}.productSkuText.4`, goods.storageCount],
        ]}
      />
    ))}
  </PartCard>
);
