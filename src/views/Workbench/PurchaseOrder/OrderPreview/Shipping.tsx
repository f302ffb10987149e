import {useState} from 'react';
import type {PurchaseOrder} from '@/api/types/order';
import {Cell} from '@/components/Cell';
import {InfoList} from '@/components/InfoList';
import {Toast} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {formatMessage} from '@/services/text';
import {timeText} from '../../document';

/** How the goods of an order were sent, once they have been. */
export function Shipping({order}: {order: PurchaseOrder}) {
  const [isOpen, setIsOpen] = useState(false);
  const {name, deliverTime, deliverNo, logisticsCompany} = order;
  const rows = [
    ['workbench.dd_fh_address', name],
    ['workbench.dd_fh_time', timeText(deliverTime)],
    ['workbench.dd_wl_dh', deliverNo],
    ['workbench.dd_wl_gs', logisticsCompany],
  ] as const;
  return (
    <>
      <Cell>
        <Cell.Item
          clickable
          hasArrow
          title={formatMessage({id: 'workbench.shipping'})}
          onPress={() =>
            deliverNo ? setIsOpen(true) : Toast.show(formatMessage({id: 'workbench.noMoreInfo'}))
          }
        />
      </Cell>
      <Popup
        useModal
        visible={isOpen}
        title={formatMessage({id: 'workbench.shippingInfo'})}
        onClose={() => setIsOpen(false)}
      >
        <InfoList
          dataSource={rows.map(([label, value]) => ({
            label,
            extra: value || formatMessage({id: 'workbench.noInfo'}),
          }))}
        />
      </Popup>
    </>
  );
}
