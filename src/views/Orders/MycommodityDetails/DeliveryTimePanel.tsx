import {PublicApi} from '@/api';
import type {BuyerOrder} from '@/api/types/order';
import {DeliveryTimePopup} from '@/components/DeliveryTimePopup';
import {dateFormat} from '@/services/dates';
import type {DeliveryTimeChoice} from '@/services/order/lines';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';

type Props = {
  visible: boolean;
  order: BuyerOrder;
  onClose: () => void;
  onChanged: () => unknown;
};

/** "2024-05-03 09:05", or a day with its range: "2024-05-03 09:00-12:00". */
export const deliverPeriodOf = ({selectData, startTime, endTime}: DeliveryTimeChoice) =>
  startTime
    ? `${dateFormat(selectData, 'YYYY-MM-DD')} ${startTime}-${endTime}`
    : dateFormat(selectData, 'YYYY-MM-DD HH:mm');

/** Lets the buyer wish for another time of delivery. */
export function DeliveryTimePanel({visible, order, onClose, onChanged}: Props) {
  const {orderId, shopId, vendorMemberId, vendorRoleId} = order;
  const hasTime = Boolean(order.deliverDate);
  const rules = useLoaded(
    () =>
      hasTime
        ? PublicApi.getOrderMobileCreateFindDeliveryDate({shopId, vendorMemberId, vendorRoleId})
        : undefined,
    [shopId, vendorMemberId, vendorRoleId, hasTime],
  );
  const [change] = useSave(
    (choice: DeliveryTimeChoice) => {
      onClose();
      return PublicApi.postOrderMobileBuyerUpdateDeliveryTime({
        orderId,
        deliverPeriod: deliverPeriodOf(choice),
        reason: '',
      });
    },
    {
      success: message => message || formatMessage({id: 'order.success.edit'}),
      tell: onChanged,
      recheck: onChanged,
    },
  );
  return (
    <DeliveryTimePopup
      showTimeLayer={visible}
      fnClose={onClose}
      newRanTime={rules.data ?? undefined}
      callBlackFn={change}
    />
  );
}
