/*
 * Turns a route and its params into the page of one goods. ProductPage reads the kind of goods
 * from the route's name, makes numbers of the ids, and hands both to ProductOf. That one loads the
 * product through useProductDetail and gives it to the view registered for the kind, so a new kind
 * needs an entry in both tables.
 */
import {observer} from 'mobx-react-lite';
import {type ComponentType, useMemo} from 'react';
import type {PageProps} from '@/services/navigation';
import type {GoodsParams} from '../routes';
import {ConsultingGoods} from './ConsultingGoods';
import {GroupGoods} from './GroupGoods';
import type {ProductKind} from './kinds';
import {PointsGoods} from './PointsGoods';
import {SpotGoods} from './SpotGoods';
import {type Arrival, type Product, type ProductIds, useProductDetail} from './useProductDetail';

/**
 * `satisfies` checks the names against GoodsParams but keeps the exact keys, from which
 * ProductPage takes the routes that it accepts.
 */
const KIND_OF_PAGE = {
  StocksSourcingDetail: 'spot',
  ShopStocksSourcingDetail: 'spot',
  StocksSourcingDetailGroup: 'group',
  SoleSourcingDetail: 'consulting',
  ShopSoleSourcingDetail: 'consulting',
  PointsSourcingDetail: 'points',
  ShopPointsSourcingDetail: 'points',
} satisfies Partial<Record<keyof GoodsParams, ProductKind>>;

/** The price area and the buttons of each kind. */
const VIEWS: Record<ProductKind, ComponentType<{product: Product}>> = {
  spot: SpotGoods,
  group: GroupGoods,
  consulting: ConsultingGoods,
  points: PointsGoods,
};

/** Links and codes give ids as text. */
const numberOf = (digits: unknown) => Number(digits) || undefined;

/** The page of one goods. Another goods on the same page begins anew, with nothing of the last one. */
export default function ProductPage({route}: PageProps<GoodsParams, keyof typeof KIND_OF_PAGE>) {
  const {commodityId, skuId, channelMemberId, ...arrival} = route.params;
  // One object is kept while the three params stay the same, so effects and loads that depend on
  // `ids` do not run again at every render.
  const ids = useMemo(
    () => ({
      commodityId: Number(commodityId),
      skuId: numberOf(skuId),
      channelMemberId: numberOf(channelMemberId),
    }),
    [commodityId, skuId, channelMemberId],
  );
  // A changed key mounts ProductOf afresh. Goods 5 with SKU 7 and no channel member give "5,7,".
  // The arrival is not part of the key, so a change in it alone keeps the state.
  return (
    <ProductOf
      key={Object.values(ids).join()}
      kind={KIND_OF_PAGE[route.name]}
      ids={ids}
      arrival={{
        activityType: numberOf(arrival.activityType),
        activityId: numberOf(arrival.activityId),
        belongType: numberOf(arrival.belongType),
        h5TeamId: numberOf(arrival.h5TeamId),
        h5ShopId: numberOf(arrival.h5ShopId),
        card: arrival.card,
      }}
    />
  );
}

type Props = {kind: ProductKind; ids: ProductIds; arrival: Arrival};

const ProductOf = observer(function ProductOf({kind, ids, arrival}: Props) {
  const product = useProductDetail(kind, ids, arrival);
  const View = VIEWS[kind];
  return <View product={product} />;
});
