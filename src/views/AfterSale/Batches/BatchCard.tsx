import {useState} from 'react';
import type {DeliveryBatch} from '@/api/types/afterSale';
import {Descriptions} from '@/components/Descriptions';
import {ParcelCard} from '@/components/ParcelCard';
import {formatMessage} from '@/services/text';
import {kindText} from '../kindText';
import type {BatchPage} from './batchPages';
import {ShipmentPopup} from './ShipmentPopup';

type Props = {batch: DeliveryBatch; page: BatchPage; isActive: boolean};

/** One delivery of an application: its number and state, by whom it comes, when and from where. */
export function BatchCard({batch, page, isActive}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const {deliveryNo, logisticsOrderNo, logisticsName, deliveryTime, storageTime} = batch;
  const facts = page.isReceiver
    ? [
        [kindText(page.kind, 'shop.service.send'), deliveryTime],
        [kindText(page.kind, 'shop.service.receipt'), storageTime],
      ]
    : [
        [formatMessage({id: 'shop.send.time'}), deliveryTime],
        [formatMessage({id: 'shop.send.address'}), batch.shipperFullAddress],
      ];
  // Before it is sent there is nothing to tell of its journey.
  const known = facts.filter(([, value]) => value);
  return (
    <>
      <ParcelCard
        number={deliveryNo || logisticsOrderNo}
        state={batch.innerStatusName}
        carrier={logisticsName}
        way={{name: kindText(page.kind, 'shop.send.info'), open: () => setIsOpen(true)}}
        isChosen={isActive}
      >
        {known.length > 0 && (
          <Descriptions column={1}>
            {known.map(([label, value]) => (
              <Descriptions.Item key={label} label={label}>
                {value}
              </Descriptions.Item>
            ))}
          </Descriptions>
        )}
      </ParcelCard>
      <ShipmentPopup batch={batch} page={page} visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
