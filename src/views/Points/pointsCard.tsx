import type {Commodity} from '@/api/types/commodity';
import {ProductCard, recordOf} from '@/components/ProductCard';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';

/** Goods of a points mall as a tile. Whatever the gateway calls them, they are had for points. */
export const pointsCard = (goods: Commodity) => (
  <ProductCard type="larger" data={{...recordOf(goods), priceType: PRICE_TYPE_INTEGRAL}} />
);
