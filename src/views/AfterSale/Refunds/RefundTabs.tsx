import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {RefundBatch} from '@/api/types/afterSale';
import {PriceText} from '@/components/Price';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, labelOf} from '@/services/text';
import {CardTabs} from '../CardTabs';

type Props = {
  refunds: RefundBatch[];
  /** The `payCount` of the refund to show. */
  active?: number;
  onChoose: (payCount: number) => void;
  children: (refund: RefundBatch) => ReactNode;
};

/** The refunds of one goods line, one for each payment, to choose from. */
export const RefundTabs = ({refunds, active, onChoose, children}: Props) => (
  <CardTabs
    items={refunds}
    keyOf={({payCount}) => payCount}
    active={active}
    onChoose={key => onChoose(Number(key))}
    card={(refund, isActive) => <RefundCard refund={refund} isActive={isActive} />}
  >
    {children}
  </CardTabs>
);

function RefundCard({refund, isActive}: {refund: RefundBatch; isActive: boolean}) {
  const styles = useStyles(createStyles);
  const {outerStatusName, payCount, payNode, refundAmount} = refund;
  return (
    <View style={[styles.card, isActive && styles.active]}>
      <View style={styles.line}>
        <Text style={styles.state}>{outerStatusName}</Text>
        <TagLabel type="default" name={formatMessage({id: 'shop.other.payment', number: payCount})} />
      </View>
      <Text numberOfLines={1} style={styles.node}>
        {payNode}
      </Text>
      <View style={styles.amount}>
        <Text style={styles.state}>{`${labelOf('shop.service.refund')}:`}</Text>
        <PriceText decimals="texts" amount={refundAmount ?? 0} />
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      flexGrow: 1,
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderColor: 'transparent',
    },
    active: {borderColor: colors.primary},
    line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    state: {fontSize: 12, color: fonts.black3},
    node: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    amount: {flexDirection: 'row', alignItems: 'baseline', gap: margins['margin-xxs']},
  });
