import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, withColon} from '@/services/text';
import {BasicInfoCard} from './frame/BasicInfoCard';
import {ProductFrame} from './ProductFrame';
import {pointsOrderOf} from './pointsOrder';
import {SkuPanel} from './SkuPanel';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';
import {useSkuPanel} from './useSkuPanel';

/** Goods that cost points. */
export const PointsGoods = observer(function PointsGoods({product}: {product: Product}) {
  const navigation = usePageNavigation();
  const panel = useSkuPanel<'exchange'>('exchange');
  const {productInfo, delivery, currentSku, supplierInfo} = product;

  function exchange(sku: SkuRecord) {
    if (!productInfo || !panel.isMember()) return;
    if (sku.stockNum) {
      navigation.navigate('IntegralOrder', {orderData: pointsOrderOf(productInfo, sku, supplierInfo)});
    } else {
      Toast.show(formatMessage({id: 'popularShop.empty'}));
    }
  }

  const open = () => panel.open('exchange');
  return (
    <ProductFrame
      product={product}
      sharedPage="PointsSourcingDetail"
      head={<BasicInfoCard data={productInfo} price={<Points amount={productInfo?.min} />} />}
      buttons={[
        {
          key: 'exchange',
          type: 'warning',
          label: formatMessage({id: 'pointsSourcing.redeem'}),
          disabled: !delivery.isDeliverable,
          onPress: open,
        },
      ]}
      onChoose={open}
    >
      <SkuPanel
        product={product}
        visible={panel.visible}
        onClose={panel.onClose}
        onConfirm={exchange}
        tone="warning"
        quantityText={formatMessage({id: 'pointsSourcing.exchange-number'})}
        confirmText={formatMessage({id: 'pointsSourcing.determine'})}
        customRenderProductContent={() => <Chosen name={productInfo?.name} sku={currentSku} />}
      />
    </ProductFrame>
  );
});

function Points({amount}: {amount?: number}) {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.unit}>
      <Text style={styles.points}>{numFormat(amount)}</Text> {formatMessage({id: 'pointsSourcing.integral'})}
    </Text>
  );
}

function Chosen({name, sku}: {name?: string; sku: SkuRecord}) {
  const styles = useStyles(createStyles);
  const names = sku.specNames.join('；') || formatMessage({id: 'popularShop.select'});
  return (
    <View style={styles.goods}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Points amount={sku.price} />
      <Text numberOfLines={1} style={styles.chosen}>
        {withColon(formatMessage({id: 'popularShop.alreadly-select'})) + names}
      </Text>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    points: {fontSize: 20, fontWeight: '600'},
    unit: {fontSize: 12, lineHeight: 28, color: '#EA8000'},
    goods: {flex: 1, justifyContent: 'center', gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    chosen: {fontSize: 12, color: fonts.black2},
  });
