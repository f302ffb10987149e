import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ActivityPageCoupon} from '@/api/types/marketing';
import {CouponCard} from '@/components/Coupon';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import {useSave} from '@/services/useSave';

/** Whether the buyer may take a coupon. Any other state: yes. */
const LOGGED_OUT = 0;
const NOT_FOR_HIM = 1;
const RECEIVED = 3;

type Props = {
  dataSource: ActivityPageCoupon[];
  /** The mall that hands the coupons out. */
  shopId: number;
  activityId: number;
};

/** The coupons that an activity page hands out. */
export function ActivityCoupons({dataSource, shopId, activityId}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [coupons, setCoupons] = useFollowing(dataSource);

  const [receive] = useSave(
    ({id: couponId, belongType}: ActivityPageCoupon) =>
      PublicApi.postMarketingMobileCouponReceive({shopId, belongType, couponId}),
    {
      keyOf: ({id}) => id,
      success: formatMessage({id: 'discount.yhq.receive'}),
      tell: (data, {id}) => {
        const canReceive = data?.canReceive ?? RECEIVED;
        setCoupons(old => old.map(coupon => (coupon.id === id ? {...coupon, canReceive} : coupon)));
      },
    },
  );

  function press(coupon: ActivityPageCoupon) {
    switch (coupon.canReceive) {
      case LOGGED_OUT:
        navigation.navigate('Login', {redirect: {name: 'Activity', params: {id: activityId}}});
        break;
      case RECEIVED:
        Toast.show(formatMessage({id: 'discount.yhq.receive'}));
        break;
      case NOT_FOR_HIM:
        Toast.show(formatMessage({id: 'discount.yhq.cant'}));
        break;
      default:
        receive(coupon);
    }
  }

  if (!coupons.length) return null;
  return (
    <View style={styles.coupons}>
      {coupons.map(coupon => {
        const {id, denomination, useConditionMoney, belongType, canReceive} = coupon;
        return (
          <CouponCard
            key={id}
            size="small"
            data={{
              id,
              denomination,
              useConditionMoney,
              belongType,
              status: canReceive >= RECEIVED ? 1 : 0,
            }}
            customStyle={styles.coupon}
            onClick={() => press(coupon)}
          />
        );
      })}
    </View>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    coupons: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: paddings['padding-xs']},
    coupon: {flexBasis: '45%', flexGrow: 1},
  });
