import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {TemplateCategory} from '@/api/types/mall';
import type {TopBlock} from '@/api/types/template';
import {Empty} from '@/components/Empty';
import {PullRefreshScroll, TabBar} from '@/components/kit';
import {CommonMallHeader} from '@/components/MallHeader';
import {HeaderIcon} from '@/components/MallHeader/HeaderIcon';
import {DARK_MARK} from '@/components/MallHeader/looks';
import {NetworkRetry} from '@/components/NetworkRetry';
import {ScrollTabs} from '@/components/ScrollTabs';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import {CategorySkeleton} from './CategorySkeleton';
import {CategoryTab} from './CategoryTab';
import type {CategoryNavigationParams} from './routes';
import {useCategoryMall} from './useCategoryMall';
import {useCategoryTemplate} from './useCategoryTemplate';

const HEADER: TopBlock = {
  style: 0,
  status: true,
  details: [{type: 4, name: '', content: formatMessage({id: 'search.btn.placeholder'})}],
};
const TAB_LOOK = {labelStyle: {fontSize: 14, color: '#5C626A'}, activeColor: science.colors.primary};

type Props = PageProps<CategoryNavigationParams, 'CategoryNavigation'>;

/** The mall by categories, one tab each, laid out by the operator. */
const CategoryNavigation = observer(function CategoryNavigation({route}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, categoryId} = route.params;
  const mall = useCategoryMall();
  const {categories, phase, reload} = useCategoryTemplate(id, mall);
  const {active, choose} = useActiveCategory(categories, categoryId);

  const searchOwn = () =>
    navigation.navigate('ShopSearch', {
      shopId: mall.kind === 'self' ? mall.owner?.memberId : undefined,
      type: 'own',
    });

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <CommonMallHeader
          config={HEADER}
          templateId={Number(id)}
          isShowCategory={false}
          shouldRegetLocation={false}
          onSearch={mall.kind === 'self' ? searchOwn : undefined}
        />
      </View>
      <View style={styles.tabs}>
        <View style={styles.bar}>
          <TabBar
            titles={[formatMessage({id: 'search.title.home'}), ...categories.map(({name}) => name)]}
            chosen={active ? categories.indexOf(active) + 1 : -1}
            tabBarProps={TAB_LOOK}
            tabBarItemStyle={styles.tab}
            indicatorStyle={styles.underline}
            tabUnderLineProporty={1.5}
            onChoose={index => (index ? choose(categories[index - 1]) : navigation.navigate('Home'))}
          />
        </View>
        <Tappable
          accessibilityLabel={formatMessage({id: 'router.fenlei'})}
          hitSlop={8}
          onPress={() => navigation.navigate('Classify')}
          style={styles.menu}
          fade={0.6}
        >
          <HeaderIcon name="menu" size={24} color={DARK_MARK} />
        </Tappable>
      </View>
      {active ? (
        // In another city there are other goods.
        <ScrollTabs key={mall.city.cityCode} activeKey={String(active.id)} renderTabbar={() => <View />}>
          {categories.map(category => (
            <ScrollTabs.TabPane key={category.id} tab={category.name}>
              <CategoryTab category={category} isActive={category === active} />
            </ScrollTabs.TabPane>
          ))}
        </ScrollTabs>
      ) : (
        <PullRefreshScroll refreshing={false} onRefresh={reload}>
          {phase === 'loading' && <CategorySkeleton />}
          {phase === 'failed' && <NetworkRetry isTimeout onRetry={reload} />}
          {phase === 'ready' && <Empty />}
        </PullRefreshScroll>
      )}
    </View>
  );
});
export default CategoryNavigation;

/** The category in view: the one tapped last, else the one that the page was opened for, else the first. */
function useActiveCategory(categories: TemplateCategory[], wanted?: number | string) {
  const [chosen, setChosen] = useFollowing(wanted);
  return {
    active: categories.find(({id}) => String(id) === String(chosen)) ?? categories.at(0),
    choose: ({id}: TemplateCategory) => setChosen(id),
  };
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: '#F5F6F7'},
    head: {backgroundColor: colors.background},
    tabs: {flexDirection: 'row', alignItems: 'center', backgroundColor: colors.background},
    bar: {flex: 1},
    tab: {flexGrow: 0},
    underline: {backgroundColor: colors.primary},
    menu: {padding: paddings['padding-xs']},
  });
