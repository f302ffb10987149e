import {StyleSheet, Text, View} from 'react-native';
import type {PointsDeductionRow} from '@/api/types/order';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Toast} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {isPlatformPoints, renewPoints, togglePoints} from '@/services/order/coupons';
import {formatMessage, joinTexts} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import type {LoadedAnswer} from '@/services/useLoaded';
import {OfferPanel} from './OfferPanel';

type Props = {
  visible: boolean;
  offered: LoadedAnswer<PointsDeductionRow[]>;
  chosen: PointsDeductionRow[];
  onClose: () => void;
  onConfirm: (deductions: PointsDeductionRow[]) => void;
};

const keyOf = ({relType, vendorMemberId}: PointsDeductionRow) => `${relType}-${vendorMemberId}`;

/** The points that can pay a part of the order. */
export function IntegralLayer({visible, offered, chosen, onClose, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  // What he ticks while the amounts are being renewed stays.
  const [own, setTicked] = useFollowing(chosen);
  const ticked = renewPoints(own, offered.data ?? []);

  function toggle(row: PointsDeductionRow) {
    const next = togglePoints(ticked, row);
    if (next) setTicked(next);
    else Toast.show(formatMessage({id: 'confirmOrder.one-kind-of-points'}));
  }

  return (
    <OfferPanel
      visible={visible}
      title={formatMessage({id: 'confirmOrder.points'})}
      offered={offered}
      none={formatMessage({id: 'confirmOrder.no-points'})}
      onClose={onClose}
      onConfirm={() => onConfirm(ticked)}
    >
      {rows =>
        rows.map(row => {
          const isTicked = ticked.some(other => keyOf(other) === keyOf(row));
          return (
            <Tappable
              key={keyOf(row)}
              accessibilityRole="checkbox"
              aria-checked={isTicked}
              onPress={() => toggle(row)}
              style={styles.card}
            >
              <View style={styles.head}>
                <Text numberOfLines={2} style={styles.name}>
                  {isPlatformPoints(row)
                    ? formatMessage({id: 'confirmOrder.platform-points'})
                    : row.vendorName}
                </Text>
                <Text style={styles.deducts}>
                  {formatMessage({id: 'confirmOrder.deduct'})}
                  <Text style={styles.amount}>
                    {formatMessage({id: 'components.coupon.yuan'})}
                    {row.enableDeductionAmount}
                  </Text>
                </Text>
                <CheckCircle isChecked={isTicked} color={science.colors.primary} size={20} />
              </View>
              <Text style={styles.points}>
                {joinTexts(`${formatMessage({id: 'confirmOrder.points'})}:`, row.currentPoint)}
              </Text>
              <Text style={styles.points}>
                {joinTexts(`${formatMessage({id: 'confirmOrder.order-points'})}:`, row.enablePoint)}
              </Text>
            </Tappable>
          );
        })
      }
    </OfferPanel>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-xxs'], padding: paddings['padding-s']},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    name: {flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '500', color: fonts.black1},
    deducts: {fontSize: 13, color: fonts.black2},
    amount: {fontSize: 16, fontWeight: '600', color: colors.promotion},
    points: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
