import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text} from 'react-native';
import type {OfferedCoupon} from '@/api/types/marketing';
import {CouponButton, CouponCard, withDates} from '@/components/Coupon';
import {Empty} from '@/components/Empty';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {RECEIVED, type ShopCoupons} from './ShopCoupons';

const OPEN = 2;

type Props = {coupons: ShopCoupons; shopKey: string; visible: boolean; onClose: () => void};

/** The coupons of one vendor, to take them or to see what they are good for. */
export const ShopCouponSheet = observer(function ShopCouponSheet({
  coupons,
  shopKey,
  visible,
  onClose,
}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const list = coupons.of(shopKey);
  const [receive] = useSave((coupon: OfferedCoupon) => LoadingOverlay.during(coupons.receive(coupon)), {
    success: formatMessage({id: 'payOrder.receive-success'}),
    tell: (_, coupon) => coupons.markReceived(coupon),
  });

  function press(coupon: OfferedCoupon) {
    const {completeReceive, couponId, belongType} = coupon;
    if (completeReceive === OPEN) receive(coupon);
    if (completeReceive === RECEIVED) navigation.push('ConponSimilarList', {couponId, belongType});
  }

  return (
    <Popup
      scrolls={false}
      visible={visible}
      title={formatMessage({id: 'payOrder.discount'})}
      onClose={onClose}
    >
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        {list.length ? (
          <>
            <Text style={styles.caption}>{formatMessage({id: 'payOrder.discount-can-user'})}</Text>
            {list.map(coupon => (
              <CouponCard
                key={coupon.couponId}
                data={withDates(coupon)}
                customRenderRight={() => (
                  <CouponButton
                    type="danger"
                    size="small"
                    plain={coupon.completeReceive !== OPEN}
                    onPress={() => press(coupon)}
                  >
                    {formatMessage({
                      id: coupon.completeReceive === OPEN ? 'payOrder.receive' : 'payOrder.available',
                    })}
                  </CouponButton>
                )}
              />
            ))}
          </>
        ) : (
          <Empty description={formatMessage({id: 'payOrder.discount-un-has'})} />
        )}
      </ScrollView>
    </Popup>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {height: 400, backgroundColor: colors.border},
    rows: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    caption: {fontSize: 13, color: fonts.black2},
  });
