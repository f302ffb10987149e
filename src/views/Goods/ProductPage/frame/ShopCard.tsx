import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {BusinessCard} from '@/components/BusinessCard';
import {DetailButton} from '@/components/DetailButton';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import {useStores} from '@/stores';
import {SHOP_TYPE_ENTERPRISE} from '@/stores/shopTypes';
import type {Product} from '../useProductDetail';

/** Who sells the goods, and how much of them. */
export const ShopCard = observer(function ShopCard({product}: {product: Product}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {shopAndSite} = useStores().userStore;
  const {productInfo, settings, source, supplierInfo: shop} = product;
  if (!productInfo || !shop) return null;
  if (!settings.alwaysHasShopCard && shopAndSite?.shopType !== SHOP_TYPE_ENTERPRISE) return null;

  function enter() {
    if (shop?.status === 0) Toast.show(formatMessage({id: 'stocksSourcing.dianpuyiguanbi'}));
    else if (productInfo) navigation.navigate('ShopHome', {shopId: productInfo.storeId});
  }

  const sold = Number((source.isOfChannel ? productInfo.channelSold : productInfo.sold) ?? 0);
  return (
    <View style={styles.card}>
      <BusinessCard
        data={shop}
        describeExtra={
          <Text style={styles.sold}>{joinTexts(sold, formatMessage({id: 'stocksSourcing.dealCount'}))}</Text>
        }
        extra={
          !source.isOfChannel && (
            <DetailButton
              round
              plain
              size="small"
              type={product.kind === 'points' ? 'warning' : 'primary'}
              onPress={enter}
            >
              {formatMessage({id: 'stocksSourcing.jindian'})}
            </DetailButton>
          )
        }
      />
    </View>
  );
});

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    sold: {fontSize: 12, color: fonts.black3},
  });
