import {useCallback} from 'react';
import {PublicApi} from '@/api';
import type {Category} from '@/api/types/commodity';
import type {Digits} from '@/api/types/common';
import {type CategoryBranch, CategoryTree} from '@/components/CategoryTree';
import {usePageNavigation} from '@/services/navigation';
import {useLoaded} from '@/services/useLoaded';
import {RecommendedBrands} from './RecommendedBrands';
import {useBrandsOfCategory} from './useBrandsOfCategory';

/** The mall's categories, each first-level one with some of its brands. */
export function CategoryTab({startId}: {startId?: Digits}) {
  const navigation = usePageNavigation();
  const categories = useLoaded(() => PublicApi.getSearchMobileShopEnterpriseGetCategoryTree(), []);
  const brands = useBrandsOfCategory();
  const open = useCallback(
    ({id: categoryId, name: categoryName}: CategoryBranch) =>
      navigation.navigate('SearchPage', {type: 1, categoryId, categoryName}),
    [navigation],
  );
  return (
    <CategoryTree
      of={categories}
      startId={startId}
      head={(category: Category) => <RecommendedBrands category={category} brands={brands} />}
      onOpen={open}
    />
  );
}
