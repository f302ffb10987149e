/*
 * Draws a coupon as an icon beside its name, terms, amount and use button. It keeps no state and
 * decides nothing about the target: a press goes straight to `onUse`, and the popup that owns the
 * list does the rest.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Image, StyleSheet, Text, View} from 'react-native';
import type {ReceivedCoupon} from '@/api/types/marketing';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {coupon: ReceivedCoupon & {expiredDay?: number}; onUse: () => void};

/** One coupon in the red packet. */
export function CouponPopupRow({coupon, onUse}: Props) {
  const styles = useStyles(createStyles);
  // Defaults replace undefined but not null. A coupon without `belongType` counts as 1 and gets
  // the platform icon; missing amounts become empty texts, so the word "undefined" can't slip into
  // the terms. With a condition of 99 and no `expiredDay`, the message receives 99 and ''.
  const {name = '', belongType = 1, useConditionMoney = '', expiredDay = '', denomination = ''} = coupon;
  // Metro resolves `require` when it bundles, so each path has to be a literal; a path put
  // together from `belongType` would not be found.
  const icon =
    belongType === 1
      ? require('@assets/images/coupon/coupon_platform.png')
      : require('@assets/images/coupon/coupon_shop.png');
  return (
    <View style={styles.row}>
      <Image accessible={false} source={icon} style={styles.icon} />
      <View style={styles.content}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.condition}>
          {formatMessage({id: 'discount.coupon.terms', amount: useConditionMoney, days: expiredDay})}
        </Text>
        <View style={styles.bottom}>
          <Text style={styles.sign}>
            {formatMessage({id: 'common.unit$'})}
            <Text style={styles.amount}>{denomination}</Text>
          </Text>
          <Tappable hitSlop={10} onPress={onUse}>
            <LinearGradient
              colors={science.fades.promotion}
              start={{x: 0, y: 0}}
              end={{x: 1, y: 0}}
              style={styles.button}
            >
              <FrameText numberOfLines={1} style={styles.buttonText}>
                {formatMessage({id: 'shop.other.toUse'})}
              </FrameText>
            </LinearGradient>
          </Tappable>
        </View>
      </View>
    </View>
  );
}

/**
 * `sign` may shrink, so a long amount gives way to the button. The amount is nested in it and
 * inherits colour and weight, changing the size from 12 to 22. The button has a minimum height,
 * not a fixed one, so larger system fonts can stretch it; at 24 its radius of 12 makes round ends,
 * and the hitSlop of 10 on both sides brings the touch height to 44.
 */
const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      // So high that the third row is cut: the list goes on.
      paddingVertical: 10,
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    icon: {width: 54, height: 54},
    content: {flex: 1, marginLeft: paddings['padding-xs']},
    name: {fontSize: 14, fontWeight: '500', color: fonts.black1},
    condition: {marginTop: 2, fontSize: 11, color: fonts.black3},
    bottom: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    sign: {flexShrink: 1, fontSize: 12, fontWeight: '600', color: colors.promotion},
    amount: {fontSize: 22},
    button: {
      minWidth: 52,
      minHeight: 24,
      paddingHorizontal: 8,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
    },
    buttonText: {fontSize: 12, color: '#FFFFFF'},
  });
