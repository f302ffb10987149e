import {observer} from 'mobx-react-lite';
import {CategoryTree} from '@/components/CategoryTree';
import {Page} from '@/components/Page';
import {goodsOf} from '@/services/goodsSource';
import {type PageProps, useIsMainTab, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {ShopParams} from '../routes';
import {categoryOwnerOf} from './categoryOwner';

/** The categories that one shop, merchant or channel sorts its goods into. */
export default observer(function CommonClassify({route}: PageProps<ShopParams, 'CommonClassify'>) {
  const navigation = usePageNavigation();
  const isMainTab = useIsMainTab();
  const {shopAndSite: mall} = useStores().userStore;
  const {id, categoryId} = route.params;
  const {owner, searchType} = categoryOwnerOf(mall);
  const categories = useLoaded(
    // Asked for the mall itself, also while a merchant of it is chosen.
    () => goodsOf(owner, id)?.loadCategories({headers: {shopId: mall?.shopId}}),
    [owner, id, mall?.shopId],
  );
  return (
    <Page hasLeft={!isMainTab} title={formatMessage({id: 'commodityList.shop.classification'})}>
      <CategoryTree
        of={categories}
        startId={categoryId}
        onOpen={category =>
          navigation.navigate('ShopSearch', {
            shopId: id,
            categoryId: category.id,
            categoryName: category.name,
            type: searchType,
          })
        }
      />
    </Page>
  );
});
