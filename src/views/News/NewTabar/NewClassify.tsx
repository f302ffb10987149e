import type {NewsCategory} from '@/api/types/content';
import {type CategoryBranch, CategoryTree} from '@/components/CategoryTree';
import {Page} from '@/components/Page';
import {usePageNavigation} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

/** The news categories in three levels; those of the third lead to their news. */
export function NewClassify() {
  const navigation = usePageNavigation();
  const news = useNews();
  const categories = useLoaded(async () => {
    const reply = await news.categories();
    return {...reply, data: reply.data?.map(branchOf)};
  }, [news]);
  return (
    <Page hasLeft={false} title={formatMessage({id: 'newInfo.hangqingzixun'})}>
      <CategoryTree
        of={categories}
        look="tags"
        onOpen={({id}) => navigation.navigate('SearchList', {thirdlyCategoryId: id})}
      />
    </Page>
  );
}

/** The second level has no ids of its own: a place will do. */
function branchOf({id, name, recommendList, list}: NewsCategory): CategoryBranch {
  const hot = {id: -1, name: formatMessage({id: 'newInfo.remenfenlei'}), children: recommendList};
  const groups = list?.map((group, place) => ({id: place, name: group.name, children: group.list})) ?? [];
  return {id, name, children: recommendList ? [hot, ...groups] : groups};
}
