import type {Brand, Category} from '@/api/types/commodity';
import {BrandGroupCard} from '@/components/BrandGroupCard';
import {usePageNavigation} from '@/services/navigation';

/** A category with its brands; a brand leads to its goods. */
export function CategoryBrands({category}: {category: Category & {brandResponseList: Brand[]}}) {
  const navigation = usePageNavigation();
  return (
    <BrandGroupCard
      name={category.name}
      picture={category.imageUrl}
      brands={category.brandResponseList}
      onOpen={({id: brandId, name: brandName}) =>
        navigation.navigate('StocksSourcingIndex', {brandId, brandName})
      }
    />
  );
}
