import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Checkbox} from '@/components/Checkbox';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {freeDeliveryGap} from '@/services/order/shops';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {SHOP_PROPERTY_BUSINESS_SELF_SUPPORT, SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT} from '@/stores/shopTypes';
import {FreeDelivery} from './FreeDelivery';
import {useList, useWatched} from './ListContext';
import {isShopTicked} from './PurchaseListModel';
import type {ShopCoupons} from './ShopCoupons';

const SELF_OPERATED = [SHOP_PROPERTY_BUSINESS_SELF_SUPPORT, SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT];

type Props = {shopKey: string; coupons: ShopCoupons; onShowCoupons: (shopKey: string) => void};

/** The vendor of the lines below, his coupons, and how far his free delivery is away. */
export const ShopHead = observer(function ShopHead({shopKey, coupons, onShowCoupons}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const list = useList();
  const mall = useStores().userStore.shopAndSite;
  const shown = useWatched(
    ({shops}) => {
      const shop = shops[shopKey];
      if (!shop) return undefined;
      const {commodity: _, selectCommodity: __, allPay: ___, ...vendor} = shop;
      return {vendor, isTicked: isShopTicked(shop), gap: freeDeliveryGap(shop)};
    },
    [shopKey],
  );
  const {memberId, memberRoleId} = shown?.vendor ?? {};
  useEffect(() => {
    if (memberId && memberRoleId) coupons.ask(shopKey, memberId, memberRoleId);
  }, [coupons, shopKey, memberId, memberRoleId]);
  if (!shown) return null;

  const {vendor, isTicked, gap} = shown;
  const {storeId = 0, orderAmount} = vendor;
  const isOwn = SELF_OPERATED.includes(Number(mall?.property));
  const name = (isOwn ? mall?.shopName : vendor.storeName) || vendor.memberName;
  const visit = () =>
    isOwn ? navigation.navigate('Home' as never) : navigation.navigate('ShopHome', {shopId: storeId});
  return (
    <View>
      <View style={styles.head}>
        <Checkbox
          checked={isTicked}
          accessibilityLabel={name}
          size={20}
          onChange={() => list.tickShop(shopKey)}
        />
        <Tappable accessibilityRole="link" onPress={visit} style={styles.shop}>
          <PreviewImage source={vendor.storeLogo || mall?.shopLogo} width={20} height={20} />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Icons name="right" size={12} color={science.fonts.black3} />
        </Tappable>
        {coupons.has(shopKey) && (
          <Tappable hitSlop={8} onPress={() => onShowCoupons(shopKey)}>
            <Text style={styles.coupons}>{formatMessage({id: 'payOrder.collect-coupon'})}</Text>
          </Tappable>
        )}
      </View>
      {gap !== null && <FreeDelivery gap={gap} from={orderAmount} storeId={storeId} />}
    </View>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingTop: paddings['padding-s'],
      paddingBottom: paddings['padding-xs'],
    },
    shop: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6},
    name: {flexShrink: 1, fontSize: 15, fontWeight: '600', color: fonts.black1},
    coupons: {fontSize: 13, color: colors.promotion},
  });
