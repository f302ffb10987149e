import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {GoodsLine} from '@/components/GoodsLine';
import {science} from '@/components/theme';
import {checkIsPointsOrder} from '@/services/afterSale/orderTypes';
import {formatMessage} from '@/services/text';

/** Goods of an order that an after-sale is about. Lines carry more than is shown. */
export type AsGoodsLine = {
  productName: string;
  skuPic?: string;
  category?: string;
  unit?: string;
  /** What one of them has cost, in money or in points. */
  purchasePrice?: number;
  purchaseCount?: number;
};

export type AsProductsItemProps<Line> = {
  data: Line;
  /** "large" has room for the category. */
  size?: 'default' | 'large';
  /** Tells whether the price is in points. */
  orderType?: number;
  /** The second line. */
  customRenderDescription?: (line: Line) => ReactNode;
  /** Stands at the right of the price, in place of the count that was bought. */
  customRenderQuantity?: (line: Line) => ReactNode;
};

/** One row of goods. */
export function AsProductsItem<Line extends AsGoodsLine>(props: AsProductsItemProps<Line>) {
  const {data, size = 'default', orderType, customRenderDescription, customRenderQuantity} = props;
  const {purchasePrice, purchaseCount, unit} = data;
  const hasPrice = purchasePrice !== undefined;
  const isInPoints = checkIsPointsOrder(orderType);
  const inPoints = [formatMessage({id: 'common.currency.points'}), unit].filter(Boolean).join(' / ');
  return (
    <GoodsLine
      picture={data.skuPic}
      pictureSize={size === 'large' ? 80 : 48}
      name={data.productName}
      attributes={size === 'large' && !customRenderDescription ? data.category : undefined}
      note={customRenderDescription?.(data)}
      price={purchasePrice}
      decimals="texts"
      currency={isInPoints ? '' : undefined}
      unit={hasPrice && !isInPoints ? unit : undefined}
      afterPrice={hasPrice && isInPoints && <Text style={styles.points}>{inPoints}</Text>}
      count={customRenderQuantity?.(data) ?? (purchaseCount || undefined)}
    />
  );
}

const styles = StyleSheet.create({points: {marginLeft: 3, fontSize: 12, color: science.fonts.black3}});
