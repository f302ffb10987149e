import {StyleSheet, Text, View} from 'react-native';
import type {PickupPoint} from '@/api/types/address';
import {GoodsLine} from '@/components/GoodsLine';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceInPoints} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {placeText} from '@/services/order/delivery';
import {formatMessage} from '@/services/text';
import type {PointsOrderData} from '../routes';

type Props = {
  shop: Pick<PointsOrderData, 'storeId' | 'storePic' | 'storeName'>;
  commodity: PointsOrderData['commodity'];
  /** Where goods lie that can only be fetched. */
  pickup?: Partial<PickupPoint> | null;
};

/** The goods of the order, and the shop that they come from. */
export function IntegralGoodsCard({shop: {storeId, storePic, storeName}, commodity, pickup}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {commodityId, commodityName, commodityLogo, skuItem} = commodity;
  return (
    <SectionCard bodyStyle={styles.body}>
      {Boolean(storeId) && (
        <Tappable
          accessibilityRole="link"
          onPress={() => storeId && navigation.navigate('ShopHome', {shopId: storeId})}
          style={styles.shop}
        >
          <PreviewImage source={storePic} width={24} height={24} />
          <Text numberOfLines={1} style={styles.shopName}>
            {storeName}
          </Text>
        </Tappable>
      )}
      <Tappable
        accessibilityRole="link"
        // Their page lies beneath, and knows the channel that offers them.
        onPress={() => navigation.navigate('PointsSourcingDetail', {commodityId}, {merge: true})}
      >
        <GoodsLine
          picture={commodityLogo}
          pictureSize={64}
          name={commodityName}
          nameLines={1}
          attributes={skuItem.attributeName}
          priceText={<PriceInPoints points={skuItem.showPrice} />}
          count={<Text style={styles.count}>{`x ${skuItem.count}`}</Text>}
        />
      </Tappable>
      {pickup && (
        <View style={styles.pickup}>
          <Text style={styles.note}>{formatMessage({id: 'shop.way.commodity_bring'})}</Text>
          <Text style={styles.place}>{[pickup.shipperName, pickup.phone].filter(Boolean).join(' ')}</Text>
          <Text style={styles.place}>{placeText(pickup)}</Text>
        </View>
      )}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {gap: margins['margin-s'], padding: paddings['padding-s']},
    shop: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    shopName: {flex: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    count: {fontSize: 13, color: fonts.black2},
    pickup: {
      gap: margins['margin-xxs'],
      padding: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    note: {fontSize: 12, lineHeight: 18, color: colors.fault},
    place: {fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
