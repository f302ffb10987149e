import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {OrderCoupon} from '@/api/types/marketing';
import {Choice} from '@/components/Choice';
import {CouponCard} from '@/components/Coupon';
import {Toast} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {
  type ChosenCoupon,
  couponKey,
  renewCoupons,
  sortCoupons,
  toggleCoupon,
} from '@/services/order/coupons';
import type {OrderLine} from '@/services/order/lines';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';
import {OfferPanel} from './OfferPanel';

type Props = {
  visible: boolean;
  offered: LoadedAnswer<OrderCoupon[]>;
  chosen: ChosenCoupon[];
  lines: OrderLine[];
  onClose: () => void;
  onConfirm: (coupons: ChosenCoupon[]) => void;
};

const timeOf = (moment?: number) => (moment ? dateFormat(moment, 'YYYY-MM-DD HH:mm') : '');

/** The coupons that the order can use. */
export function CouponLayer({visible, offered, chosen, lines, onClose, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  // What he ticks stays until he confirms it, also when the list is renewed meanwhile.
  const [own, setOwn] = useState<ChosenCoupon[]>();
  const ticked = own ? renewCoupons(own, offered.data ?? []) : chosen;
  // Only where nothing of it is left, the panel opens with what the order deducts.
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible && !ticked.length) setOwn(undefined);
  }

  function toggle(coupon: OrderCoupon) {
    const next = toggleCoupon(ticked, coupon, lines);
    if ('refusal' in next) Toast.show(formatMessage({id: next.refusal}));
    else setOwn(next);
  }

  function confirm() {
    onConfirm(sortCoupons(ticked));
    setOwn(undefined);
  }

  return (
    <OfferPanel
      visible={visible}
      title={formatMessage({id: 'confirmOrder.coupon-tips'})}
      offered={offered}
      none={formatMessage({id: 'confirmOrder.unHas-coupon'})}
      onClose={onClose}
      onConfirm={confirm}
    >
      {coupons => (
        <>
          <Text style={styles.caption}>{formatMessage({id: 'confirmOrder.can-coupon'})}</Text>
          {coupons.map(coupon => (
            <CouponCard
              key={couponKey(coupon)}
              data={{
                ...coupon,
                effectiveTimeEnd: coupon.validTimeEnd,
                validTimeStart: timeOf(coupon.validTimeStart),
                validTimeEnd: timeOf(coupon.validTimeEnd),
              }}
              customRenderRight={() => (
                <Choice
                  role="checkbox"
                  isChecked={ticked.some(other => couponKey(other) === couponKey(coupon))}
                  color={science.colors.primary}
                  size={22}
                  accessibilityLabel={coupon.name}
                  onPress={() => toggle(coupon)}
                />
              )}
            />
          ))}
        </>
      )}
    </OfferPanel>
  );
}

const createStyles = ({fonts}: Theme) => StyleSheet.create({caption: {fontSize: 13, color: fonts.black2}});
