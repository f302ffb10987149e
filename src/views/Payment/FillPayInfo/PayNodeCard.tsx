import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Icons, Tag} from '@/components/kit';
import {PAY_WAY_MARKS, PayWayIcon} from '@/components/Payment';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import type {PayNode} from './paymentPlan';

type Props = {
  node: PayNode;
  /** At the right of its name, in place of its number. */
  tag?: string;
  onRatio: (typed: string) => void;
  onPayWay: () => void;
};

const MOST_NAMED = 10;

/** One payment of the plan: its share of the order, and how it is paid. */
export function PayNodeCard({node, tag, onRatio, onPayWay}: Props) {
  const styles = useStyles(createStyles);
  const {payCount, payNode, payPrice, payRatio, payWayName, channel = 0} = node;
  const mark = PAY_WAY_MARKS[channel];
  const ratioLabel = formatMessage({id: 'workbench.zhifubili'});
  return (
    <SectionCard
      title={payNode}
      extra={
        tag === undefined
          ? payCount <= MOST_NAMED && (
              <Tag type="blue">{formatMessage({id: `workbench.d_czf_${payCount}` as TextId})}</Tag>
            )
          : tag
      }
    >
      <View style={styles.row}>
        <Text style={styles.label}>{formatMessage({id: 'workbench.zhifujine：'})}</Text>
        <PriceText amount={payPrice || 0} />
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>{ratioLabel}</Text>
        <TextInput
          accessibilityLabel={ratioLabel}
          value={String(payRatio ?? '')}
          onChangeText={text => onRatio(text.replace(/^0+(?=\d)/, ''))}
          placeholder={formatMessage({id: 'purchaseOrder.dianjishuru'})}
          keyboardType="decimal-pad"
          selectTextOnFocus
          style={styles.input}
        />
      </View>
      <Tappable onPress={onPayWay} style={styles.row}>
        <Text style={styles.label}>{formatMessage({id: 'workbench.zhifufangshi'})}</Text>
        <View style={styles.way}>
          {mark && <PayWayIcon mark={mark} size={22} />}
          <Text style={[styles.wayName, !payWayName && styles.open]}>
            {payWayName || formatMessage({id: 'workbench.qingxuanze'})}
          </Text>
          <Icons name="right" size={14} color={science.fonts.black4} />
        </View>
      </Tappable>
    </SectionCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-s'],
      minHeight: 48,
    },
    label: {flexShrink: 0, fontSize: 14, color: fonts.black2},
    input: {flex: 1, minHeight: 44, textAlign: 'right', fontSize: 14, color: fonts.black1},
    way: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs'], flexShrink: 1},
    wayName: {flexShrink: 1, fontSize: 14, color: fonts.black1},
    open: {color: fonts.black4},
  });
