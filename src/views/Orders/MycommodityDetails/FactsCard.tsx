import {StyleSheet, View} from 'react-native';
import type {BuyerOrder} from '@/api/types/order';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {dayOf} from '../orderState';
import {FactRow} from './FactRow';
import {FoldingCard} from './FoldingCard';

type Props = {order: BuyerOrder; onDeliveryTime: () => void; onInvoice: () => void};

type Fact = {
  label: TextId;
  value?: string | number | null;
  onPress?: () => void;
};

/** Number, wishes, invoice and times of an order. */
export function FactsCard({order, onDeliveryTime, onInvoice}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderId, requirement, payTimes = 0} = order;
  const isInStages = payTimes > 1;

  const facts: Fact[] = [
    {label: 'order.detailInfo.orderNo', value: order.orderNo},
    {label: 'order.detailInfo.quoteNo', value: order.quoteNo},
    {label: 'order.detailInfo.digest', value: order.digest},
    {
      label: 'order.detailInfo.deliverDate',
      // Also who has chosen none can choose one here.
      value: order.deliverDate || formatMessage({id: 'confirmOrder.un-select'}),
      onPress: onDeliveryTime,
    },
    {label: 'order.detailInfo.remark', value: requirement?.remark},
    {label: 'order.detailInfo.pack', value: requirement?.pack},
    {label: 'order.detailInfo.invoiceTitle', value: order.invoiceTitle, onPress: onInvoice},
    {label: 'order.detailInfo.createTime', value: dayOf(order.createTime)},
    {label: 'order.detailInfo.shopName', value: order.shopName},
  ];
  const payFacts: Fact[] = [
    {label: 'order.detailInfo.payChannelName', value: order.payChannelName},
    {label: 'order.detailInfo.payTime', value: dayOf(order.payTime)},
    {label: 'order.detailInfo.payTimes', value: isInStages ? payTimes : undefined},
    {
      label: 'order.detailInfo.pay',
      value: isInStages ? formatMessage({id: 'order.detailInfo.view'}) : undefined,
      onPress: () => navigation.navigate('PayList', {orderId}),
    },
    {label: 'order.detailInfo.deliverTime', value: dayOf(order.deliverTime)},
    {label: 'order.detailInfo.receiptTime', value: dayOf(order.receiptTime)},
    {label: 'order.detailInfo.archiveTime', value: dayOf(order.archiveTime)},
  ];
  const isTold = ({value}: Fact) => Boolean(value);
  const receipts = (order.deliveries ?? []).filter(({receiveBill}) => receiveBill);
  const rows = (list: Fact[]) =>
    list
      .filter(isTold)
      .map(({label, value, onPress}) => (
        <FactRow key={label} label={formatMessage({id: label})} value={value} onPress={onPress} />
      ));

  return (
    <FoldingCard title={formatMessage({id: 'order.title.title'})} canUnfold={payFacts.some(isTold)}>
      {isUnfolded => (
        <>
          {rows(facts)}
          <FactRow
            label={formatMessage({id: 'order.receipts'})}
            value={
              receipts.length ? (
                <View style={styles.pictures}>
                  {receipts.map(({batchNo, receiveBill}) => (
                    <PreviewImage key={batchNo} canPreview source={receiveBill} width={60} height={60} />
                  ))}
                </View>
              ) : (
                formatMessage({id: 'confirmOrder.not-yet'})
              )
            }
          />
          {isUnfolded && rows(payFacts)}
        </>
      )}
    </FoldingCard>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    pictures: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: margins['margin-xs']},
  });
