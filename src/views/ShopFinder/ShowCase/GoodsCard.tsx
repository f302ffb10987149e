import type {Commodity} from '@/api/types/commodity';
import {ProductCard, recordOf} from '@/components/ProductCard';
import {usePageNavigation} from '@/services/navigation';
import {productPageOf} from '@/services/productPage';

/** Goods of a showcase, as a row or as one of two tiles side by side. */
export function GoodsCard({goods, isTile = false}: {goods: Commodity; isTile?: boolean}) {
  const navigation = usePageNavigation();
  return (
    <ProductCard
      data={recordOf(goods)}
      type={isTile ? 'larger' : 'default'}
      onClickItem={({id, priceType, name, picture}) =>
        navigation.navigate(productPageOf(priceType), {commodityId: id, card: {name, picture}})
      }
    />
  );
}
