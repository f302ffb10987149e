import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {Instalment} from '@/api/types/order';
import {FieldRows} from '@/components/InfoList';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {badgeIn} from '../document';
import {priceText} from './orderTexts';
import {PartCard} from './PartCard';
import {PAYMENT_STATE, PAYMENT_WAY} from './payments';

type Props = {
  title: string;
  payment: Instalment;
  /** The order's `type`: some are paid with points. */
  orderType?: number;
  /** What can be done. */
  children?: ReactNode;
};

const TEXTS = 'workbench.purchaseOrder.common.payOrderDetail.tab.1';

/** One payment of an order's plan. */
export function PaymentCard({title, payment, orderType, children}: Props) {
  const styles = useStyles(createStyles);
  const {payCount, payRatio, payWay, payPrice, externalState} = payment;
  const way = PAYMENT_WAY[Number(payWay)];
  const amount = <Text style={styles.amount}>{priceText(payPrice, orderType)}</Text>;
  return (
    <PartCard title={title} state={badgeIn(PAYMENT_STATE, externalState)} foot={children}>
      <FieldRows
        colon={false}
        rows={[
          ['workbench.zhifujine：', amount],
          [`${TEXTS}.label.4`, formatMessage({id: `${TEXTS}.label.4.text`, data: payCount})],
          [`${TEXTS}.label.5`, payRatio && `${payRatio}%`],
          [`${TEXTS}.label.6`, way && formatMessage({id: way})],
        ]}
      />
    </PartCard>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({amount: {fontSize: 14, fontWeight: 'bold', color: colors.promotion}});
