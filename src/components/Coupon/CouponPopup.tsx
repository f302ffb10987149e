/*
 * Shows received coupons in a scrolling list over a picture and sends the buyer to goods they
 * apply to. Each row calls `use` with its coupon, which closes the popup and then chooses a page
 * from `layoutType` and the coupon's limits. Closing by the cross or the back action leaves
 * without navigating.
 */
import {ImageBackground, ScrollView, StyleSheet, View} from 'react-native';
import type {ReceivedCoupon} from '@/api/types/marketing';
import {Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {SellerLayout} from '@/stores/shopTypes';
import {CouponPopupRow} from './CouponPopupRow';
import {PopupTitle} from './PopupTitle';

type Coupon = ReceivedCoupon & {expiredDay?: number};
type Limits = {[Name in 'brandIds' | 'categoryIds' | 'productIds']?: number[] | null};

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The coupons that the buyer has just received. */
  data?: Coupon[];
  title?: string;
  /** The kind of page that hands them out; it decides where a coupon leads. */
  layoutType?: 'mall' | SellerLayout;
  /** The shop or the member whose page that is. */
  id?: number;
  /** By which `CommodityList` knows the owner, where that is another id. */
  goodsOwner?: number;
};

/** A red packet with the coupons that a page has just given. */
export function CouponPopup(props: Props) {
  // `goodsOwner` falls back to `id`, which must stand before it in this pattern. With id 88 and no
  // owner, `CommodityList` opens for 88.
  const {visible, onClose, data = [], title = '', layoutType = 'mall', id, goodsOwner = id} = props;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();

  // The defaults turn undefined limits into null, so the mall page receives all three keys even
  // for a coupon without limits.
  function use({brandIds = null, categoryIds = null, productIds = null}: Limits) {
    // Closes first, so that the modal does not stay over the page being opened.
    onClose();
    if (layoutType === 'mall') {
      const limits = {brandIdList: brandIds, categoryIdList: categoryIds, idInList: productIds};
      navigation.navigate('StocksSourcingIndex', limits);
    } else if (productIds?.length) {
      // Needs at least one product: an empty list has length 0 and goes on to the owner's whole
      // list. Brands and categories play no part in this choice outside the mall.
      navigation.navigate('ShopSearch', {shopId: id, idInList: productIds, type: layoutType});
    } else {
      navigation.navigate('CommodityList', {id: goodsOwner});
    }
  }

  return (
    <Overlay useModal visible={visible} position="center" opacity={0.5} duration={150} onBack={onClose}>
      <View style={styles.popup}>
        <ImageBackground source={require('@assets/images/coupon/red_package.png')} style={styles.packet}>
          <PopupTitle>{title}</PopupTitle>
          <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
            {data.map(coupon => (
              <CouponPopupRow key={coupon.id} coupon={coupon} onUse={() => use(coupon)} />
            ))}
          </ScrollView>
        </ImageBackground>
        <View style={styles.gap} />
        <Tappable
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={onClose}
          style={styles.close}
        >
          <Icons name="closecircleo" size={36} color="#000000" />
        </Tappable>
      </View>
    </Overlay>
  );
}

/**
 * The packet leaves 425 - 120 = 305 below its top padding. The list wants 270 plus 24 of margins,
 * so it shrinks when the title needs more than 11: a title 40 high leaves it 241. On a low screen
 * `gap` shrinks from 80 down to 12, which keeps the close button in reach.
 */
const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    popup: {alignItems: 'center', maxHeight: '100%'},
    packet: {width: 312, height: 425, alignItems: 'center', paddingTop: 120},
    list: {flexGrow: 0, flexShrink: 1, width: 282, height: 270, marginTop: 12, marginBottom: 12},
    rows: {gap: 8},
    gap: {height: 80, flexShrink: 1, minHeight: 12},
    close: {borderRadius: 18, backgroundColor: colors.background},
  });
