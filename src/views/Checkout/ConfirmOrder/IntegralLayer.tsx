import {StyleSheet, Text, View} from 'react-native';
import type {PointsDeductionRow} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import type {LoadedAnswer} from '@/services/useLoaded';
import {isPlatformPoints, togglePoints} from '@/stores/order/coupons';

type Props = {
  visible: boolean;
  offered: LoadedAnswer<PointsDeductionRow[]>;
  chosen: PointsDeductionRow[];
  onClose: () => void;
  onConfirm: (deductions: PointsDeductionRow[]) => void;
};

const keyOf = ({relType, vendorMemberId}: PointsDeductionRow) => `${relType}-${vendorMemberId}`;

/** The points that can pay a part of the order. Ticks count from the button on. */
export function IntegralLayer({visible, offered, chosen, onClose, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  const [ticked, setTicked] = useFollowing(chosen);

  function toggle(row: PointsDeductionRow) {
    const next = togglePoints(ticked, row);
    if (next) setTicked(next);
    else Toast.show(formatMessage({id: 'confirmOrder.one-kind-of-points'}));
  }

  return (
    <Popup
      visible={visible}
      title={formatMessage({id: 'confirmOrder.points'})}
      onClose={onClose}
      footer={
        <BottomBar
          buttons={[
            {label: formatMessage({id: 'confirmOrder.comfirm-tips'}), onPress: () => onConfirm(ticked)},
          ]}
        />
      }
    >
      <View style={styles.list}>
        <Loaded isSection of={offered} empty={formatMessage({id: 'confirmOrder.no-points'})}>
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
                    <Text numberOfLines={1} style={styles.name}>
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
        </Loaded>
      </View>
    </Popup>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {
      flexGrow: 1,
      minHeight: 300,
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      backgroundColor: colors.field,
    },
    card: {
      gap: margins['margin-xxs'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.card,
    },
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    name: {flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '500', color: fonts.black1},
    deducts: {fontSize: 13, color: fonts.black2},
    amount: {fontSize: 16, fontWeight: '600', color: colors.promotion},
    points: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
