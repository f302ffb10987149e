import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import type {RefundBatch} from '@/api/types/afterSale';
import {Cell, CellItem} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {multiplyMoney} from '@/services/money';
import {formatMessage} from '@/services/text';

type Props = {refund: RefundBatch; currency?: string; children?: ReactNode};

/** The payment that a refund belongs to. */
export const PaymentCard = ({refund, currency = '', children}: Props) => (
  <SectionCard bodyStyle={styles.rows}>
    <Cell>
      <CellItem
        title={formatMessage({id: 'shop.pay.amounted'})}
        value={`${currency}${refund.payAmount ?? 0}`}
      />
      <CellItem
        title={formatMessage({id: 'shop.pay.proportion'})}
        value={`${multiplyMoney(refund.payRatio, 100)}%`}
      />
      <CellItem title={formatMessage({id: 'shop.pay.way'})} value={refund.payWayName} />
      {children}
    </Cell>
  </SectionCard>
);

const styles = StyleSheet.create({rows: {padding: 0}});
