import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import {type AfterSaleKind, refundOf} from '@/services/afterSale';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {addMoney} from '@/services/money';
import {DELIVERY_TYPE_NO_DELIVERY} from '@/services/order/constants';
import {joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useUnsent} from '@/services/useUnsent';
import type {ApplicableGoods} from '../routes';
import {APPLICATIONS, type ChosenAddress, type Draft, paymentNodes} from './applications';

type Entries = Omit<Draft, 'goods'>;

/** Some cities have no districts. */
const withPlace = (address: AddressRecord): ChosenAddress => ({
  ...address,
  fullAddress: `${joinTexts(address.provinceName, address.cityName, address.districtName)} ${address.address}`,
});

/** What has been entered into an application, with what follows from it. */
export function useDraft(kind: AfterSaleKind, orderType: number, basicData: ApplicableGoods[]) {
  const [counts, setCounts] = useUnsent<Record<number, number>>({}, {name: 'counts'});
  const [entries, setEntries] = useUnsent<Entries>({reason: '', otherReason: '', files: []});
  const asksWay = Boolean(APPLICATIONS[kind].way);
  const isRefund = kind === 'refund';

  const orderId = String(basicData[0]?.orderId ?? '');
  const payments = useLoaded(
    () => (isRefund && orderId ? PublicApi.getOrderMobileCommonAfterSalePaymentFind({orderId}) : undefined),
    [isRefund, orderId],
  );
  const shippers = useLoaded(
    () =>
      asksWay ? PublicApi.getLogisticsMobileShipperAddressPage({current: '1', pageSize: '99999'}) : undefined,
    [asksWay],
  );

  const payList = paymentNodes(payments.data ?? []);
  const goods = basicData.map(line => {
    const asCount = counts[line.orderRecordId] ?? line.remaining;
    if (!isRefund) return {...line, asCount};
    const refund = refundOf({...line, payList}, asCount, orderType);
    return {...line, asCount, payList: refund.payList, refundAmount: refund.amount};
  });
  const usual = shippers.data?.data?.find(hasDefaultMark);
  const goesBack = entries.way && entries.way !== DELIVERY_TYPE_NO_DELIVERY;
  // The usual address stands in until the buyer picks one.
  const shipper = entries.shipper ?? (usual && withPlace(usual));

  return {
    draft: {...entries, goods, shipper: goesBack ? shipper : undefined} satisfies Draft,
    /** What the buyer gets back in all. */
    total: addMoney(...goods.map(line => ('refundAmount' in line ? line.refundAmount : 0))),
    payments,
    enter: (entry: Partial<Entries>) => setEntries(old => ({...old, ...entry})),
    setCount: (orderRecordId: number, count: number) => setCounts(old => ({...old, [orderRecordId]: count})),
    setCounts: (countOf: (line: ApplicableGoods) => number) =>
      setCounts(Object.fromEntries(basicData.map(line => [line.orderRecordId, countOf(line)]))),
  };
}
