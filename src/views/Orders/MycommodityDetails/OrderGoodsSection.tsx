import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {BuyerOrder, BuyerOrderProduct} from '@/api/types/order';
import {AppButton} from '@/components/AppButton';
import {GoodsLine} from '@/components/GoodsLine';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_LOGISTICS, DELIVERY_TYPE_LOGISTICS_AND_SELF} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, type TextId} from '@/services/text';
import {OrderAmount} from '../OrderAmount';
import {isFetched} from '../orderState';
import {foldedLines, type GoodsRow, goodsRows} from './goodsRows';

type Props = {order: BuyerOrder; showAfterSales?: boolean};

/** The goods of an order, by the way in which they come. */
export function OrderGoodsSection({order, showAfterSales}: Props) {
  const styles = useStyles(createStyles);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const {products} = order;
  const rows = isUnfolded ? goodsRows(products) : foldedLines(products);
  return (
    <View style={styles.card}>
      <View style={styles.shop}>
        <PreviewImage source={order.logo} width={16} height={16} borderRadius={8} />
        <Text numberOfLines={1} style={styles.name}>
          {order.vendorMemberName}
        </Text>
      </View>
      {rows.map(row => (
        <Line key={row.product.orderProductId} order={order} row={row} showAfterSales={showAfterSales} />
      ))}
      <Tappable aria-expanded={isUnfolded} onPress={() => setIsUnfolded(!isUnfolded)} style={styles.toggle}>
        <Text style={styles.toggleText}>
          {isUnfolded
            ? formatMessage({id: 'order.btn.put'})
            : formatMessage({id: 'order.gongjianshangpinAll', data: products.length})}
        </Text>
        <Icons name={isUnfolded ? 'caretup' : 'caretdown'} size={10} color={science.fonts.black3} />
      </Tappable>
    </View>
  );
}

type LineProps = {order: BuyerOrder; row: GoodsRow; showAfterSales?: boolean};

function Line({order, row: {product, hasDelivery}, showAfterSales}: LineProps) {
  const navigation = usePageNavigation();
  const {jmpProductDetail} = useJmpProductDetail();
  const {orderId, orderMode} = order;
  const {productId, skuId, priceType} = product;
  return (
    <>
      <Tappable
        accessibilityRole="link"
        onPress={() => jmpProductDetail(priceType, {commodityId: productId, skuId})}
      >
        <GoodsLine
          picture={product.logo}
          pictureSize={80}
          name={product.name}
          attributes={product.spec}
          priceText={<OrderAmount order={order} amount={product.refPrice} unit={product.unit} />}
          count={product.quantity}
        />
      </Tappable>
      {showAfterSales && (
        <View style={{alignItems: 'flex-end'}}>
          <AppButton round size="small" onPress={() => navigation.navigate('ApplyAs', {orderId, orderMode})}>
            {formatMessage({id: 'order.detail.saleApplication'})}
          </AppButton>
        </View>
      )}
      {hasDelivery && <DeliveryWay product={product} isFetched={isFetched(product, order)} />}
    </>
  );
}

const SENT = [DELIVERY_TYPE_LOGISTICS, DELIVERY_TYPE_LOGISTICS_AND_SELF];

function DeliveryWay({product, isFetched}: {product: BuyerOrderProduct; isFetched: boolean}) {
  const styles = useStyles(createStyles);
  const {deliverType, receiver, phone, address} = product;
  const sent: TextId = SENT.includes(deliverType) ? 'shop.way.logistics' : 'shop.way.no';
  return (
    <View style={styles.way}>
      <View style={styles.wayRow}>
        <Text style={styles.label}>{formatMessage({id: 'order.way.title'})}</Text>
        <Text style={styles.value}>{formatMessage({id: isFetched ? 'shop.way.bring' : sent})}</Text>
      </View>
      {isFetched && (
        <View style={styles.wayRow}>
          <Text style={styles.label}>{formatMessage({id: 'order.way.bringAddress'})}</Text>
          <Text
            style={styles.value}
          >{`${[receiver, phone].filter(Boolean).join('/')}\n${address ?? ''}`}</Text>
        </View>
      )}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    shop: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    name: {flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    toggle: {
      minHeight: 32,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xxs'],
    },
    toggleText: {fontSize: 12, color: fonts.black3},
    way: {
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    wayRow: {flexDirection: 'row', justifyContent: 'space-between', gap: margins['margin-m']},
    label: {flexShrink: 0, fontSize: 12, lineHeight: 18, color: fonts.black3},
    value: {flexShrink: 1, fontSize: 12, lineHeight: 18, textAlign: 'right', color: fonts.black1},
  });
