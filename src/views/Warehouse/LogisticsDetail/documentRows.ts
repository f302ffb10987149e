import type {LogisticsOrder} from '@/api/types/logistics';
import type {InfoRow} from '@/components/InfoList';
import {formatMessage} from '@/services/text';

const joined = (separator: string, ...parts: unknown[]) => parts.filter(Boolean).join(separator);

/** What a delivery to the buyer belongs to, and its way. */
export const deliveryRows = (order: LogisticsOrder): InfoRow[] => [
  {label: 'workbench.shoufahuoxinxi', isTitle: true},
  {label: 'workbench.duiyingfahuodan', extra: order.shipmentOrderCode, isCopy: true},
  {label: 'workbench.duiyingdingdanhao', extra: order.relevanceOrderCode, isCopy: true},
  {label: 'workbench.shouhuofang', extra: order.receiverName},
  {label: 'workbench.shouhuodizhi', extra: order.receiverFullAddress, isWhole: true},
  {label: 'workbench.fahuodizhi', extra: order.shipperFullAddress, isWhole: true},
];

/** The same for goods that go back to the supplier. */
export const returnRows = (order: LogisticsOrder): InfoRow[] => [
  {label: 'logistics.info.dj', isTitle: true},
  {
    label: 'logistics.wld.num',
    extra: order.logisticsOrderNo || formatMessage({id: 'logistics.other.zw'}),
    isCopy: Boolean(order.logisticsOrderNo),
  },
  {label: 'logistics.th.fhd', extra: order.shipmentOrderCode, isCopy: true},
  {label: 'logistics.th.sqd', extra: order.relevanceOrderCode, isCopy: true},
  {label: 'logistics.sh.f', extra: joined(' / ', order.receiverName, order.receiverPhone)},
  {label: 'logistics.sh.address', extra: order.receiverFullAddress, isWhole: true},
  {
    label: 'logistics.fh.address',
    isWhole: true,
    extra: joined(' ', order.shipperFullAddress, joined('/', order.shipperName, order.shipperPhone)),
  },
];
