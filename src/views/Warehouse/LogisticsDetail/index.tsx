import {PublicApi} from '@/api';
import type {LogisticsOrder} from '@/api/types/logistics';
import {AsPageHeader} from '@/components/AsPageHeader';
import {InfoList, type InfoRow} from '@/components/InfoList';
import {Loaded} from '@/components/Loaded';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {ReadPage} from '../ReadPage';
import type {WarehouseParams} from '../routes';
import {useLeaveWhenRefused} from '../useLeaveWhenRefused';
import {deliveryRows, returnRows} from './documentRows';
import {Goods, Totals} from './Goods';
import {OrderCard} from './OrderCard';

type Code =
  'LogisticsListDetail' | 'LogisticsBillDetail' | 'RefundLogisticsDetails' | 'ExchangeLogisticsDetails';

type Look = {
  title: TextId;
  /** Has the coloured head of after-sale pages, and tells how the order came to be. */
  isAfterSale?: boolean;
  /** The documents that the order belongs to, and who sends what to whom. */
  documents?: (order: LogisticsOrder) => InfoRow[];
  hasTotals?: boolean;
};

const WAITING: Look = {title: 'shop.logistics.sureWait', isAfterSale: true};
const LOOKS: Record<Code, Look> = {
  LogisticsListDetail: {title: 'workbench.wuliudanxiangqing', documents: deliveryRows, hasTotals: true},
  LogisticsBillDetail: {title: 'logistics.wld.xq', documents: returnRows},
  RefundLogisticsDetails: WAITING,
  ExchangeLogisticsDetails: WAITING,
};

/** One logistics order: who carries what, for how much. */
export default function LogisticsDetail({route: {name, params}}: PageProps<WarehouseParams, Code>) {
  const {title, isAfterSale, documents, hasTotals} = LOOKS[name];
  const [id, code] = 'code' in params ? ['', params.code] : [String(params.logisticsId), ''];
  const order = useLoaded(() => PublicApi.getLogisticsMobileOrderWaitSubmitGet({id, code}), [id, code]);
  useLeaveWhenRefused(order, name === 'LogisticsListDetail');

  const Frame = isAfterSale ? AsPageHeader : ReadPage;
  return (
    <Frame title={formatMessage({id: title})}>
      <Loaded of={order}>
        {loaded => (
          <>
            <OrderCard order={loaded} hasRecords={isAfterSale} />
            {documents && <InfoList dataSource={documents(loaded)} />}
            {hasTotals && <Totals order={loaded} />}
            <Goods lines={loaded.detailList ?? []} />
            <Freight order={loaded} />
          </>
        )}
      </Loaded>
    </Frame>
  );
}

const isQuoted = (price: LogisticsOrder['freightPrice']) => Boolean(Number(price));

const Freight = ({order: {freightPrice, settlementWay}}: {order: LogisticsOrder}) => (
  <InfoList
    dataSource={[
      {label: 'logistics.title.yf', isTitle: true},
      {
        label: 'logistics.title.yf',
        extra: isQuoted(freightPrice)
          ? `${formatMessage({id: 'common.unit$'})}${freightPrice}`
          : formatMessage({id: 'logistics.other.wbj'}),
      },
      {label: 'logistics.title.jsfs', extra: settlementWay},
    ]}
  />
);
