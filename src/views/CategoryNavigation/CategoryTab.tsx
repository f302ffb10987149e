import {observer} from 'mobx-react-lite';
import {type ReactNode, useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {TemplateCategory} from '@/api/types/mall';
import type {CategoryBlocks} from '@/api/types/template';
import {PullRefreshScroll} from '@/components/kit';
import {LoadMore} from '@/components/LoadMore';
import {NearScreen, NearScreenProvider, useNearScreen} from '@/components/NearScreen';
import {NetworkRetry} from '@/components/NetworkRetry';
import {SectionCard} from '@/components/SectionCard';
import {GridSkeleton, SuggestedGrid} from '@/components/SuggestedGoods/SuggestedGrid';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {usePull} from '@/services/usePull';
import {IconGrid} from './IconGrid';
import {ProductTiles, type Tile} from './ProductTile';
import {useCategoryGoods} from './useCategoryGoods';
import {useCategoryMall} from './useCategoryMall';
import {useSectionRows} from './useSectionRows';

/** How long the spinner of a pull stays after the rows have come. */
const SETTLING = 2000;

type SectionName = keyof CategoryBlocks;
const SECTIONS: SectionName[] = ['secondary', 'flashSale', 'saleRanking', 'brand', 'suggestProduct'];

/** The sections that the operator shows, in his order. */
const shownSections = (blocks: CategoryBlocks): SectionName[] =>
  SECTIONS.filter(name => blocks[name] && blocks[name].status !== false).sort(
    (one, other) => (Number(blocks[one]?.sort) || 0) - (Number(blocks[other]?.sort) || 0),
  );

type Props = {
  category: TemplateCategory;
  /** The tab is the one in view. The others keep what they have. */
  isActive: boolean;
};

const NO_BLOCKS: CategoryBlocks = {};

/** What a category has to offer. */
export const CategoryTab = observer(function CategoryTab({category, isActive}: Props) {
  const styles = useStyles(createStyles);
  const blocks = category.children ?? NO_BLOCKS;
  const mall = useCategoryMall();
  const navigation = usePageNavigation();
  const {rows, load, missing} = useSectionRows(blocks, mall);
  const suggested = useCategoryGoods(category.id, blocks.suggestProduct, mall);
  const {waiting, look} = useNearScreen();
  const pull = usePull(() => Promise.all([load(), suggested.reload()]), SETTLING);

  const openGoods = ({id}: Tile) => navigation.navigate('StocksSourcingDetail', {commodityId: id});
  const sections: Record<SectionName, () => ReactNode> = {
    secondary: () => (
      <Section isEmpty={!blocks.secondary?.children?.length}>
        <IconGrid
          dataSource={blocks.secondary?.children?.map(entry => ({...entry, picture: entry.icon}))}
          columns={5}
          picture={ICON}
          onClick={({id: categoryId, name: categoryName}) =>
            navigation.navigate('StocksSourcingIndex', {categoryId, categoryName})
          }
        />
      </Section>
    ),
    flashSale: () => (
      <Section title={blocks.flashSale?.title} isEmpty={isEmpty(rows.flashSale)}>
        <ProductTiles dataSource={rows.flashSale ?? undefined} onClick={openGoods} />
      </Section>
    ),
    saleRanking: () => (
      <Section title={blocks.saleRanking?.title} isEmpty={isEmpty(rows.saleRanking)}>
        <ProductTiles dataSource={rows.saleRanking ?? undefined} onClick={openGoods} />
      </Section>
    ),
    brand: () => (
      <Section isEmpty={isEmpty(rows.brand)}>
        <IconGrid
          dataSource={rows.brand?.map(entry => ({...entry, picture: entry.logoUrl}))}
          columns={4}
          picture={LOGO}
          onClick={({id: brandId, name: brandName}) =>
            navigation.navigate('StocksSourcingIndex', {brandId, brandName})
          }
        />
      </Section>
    ),
    suggestProduct: () => (
      <View style={styles.goods}>
        <SuggestedGrid goods={suggested.goods} />
        {suggested.isLoading && !suggested.goods.length && <GridSkeleton />}
      </View>
    ),
  };

  function retry() {
    if (missing.length) load(missing);
    if (suggested.hasFailed) suggested.loadNext();
  }

  return (
    <PullRefreshScroll
      {...pull}
      onScroll={look}
      onContentSizeChange={look}
      showsVerticalScrollIndicator={false}
    >
      <NearScreenProvider value={waiting}>
        {shownSections(blocks).map(name => (
          <View key={name}>{sections[name]()}</View>
        ))}
        {isActive && !suggested.isComplete && !suggested.hasFailed && (
          <NearScreen key={suggested.goods.length} height={1}>
            <OnceShown run={suggested.loadNext} />
          </NearScreen>
        )}
      </NearScreenProvider>
      {missing.length > 0 || suggested.hasFailed ? (
        <NetworkRetry isTimeout onRetry={retry} />
      ) : (
        <LoadMore loading={suggested.isLoading} noMore={suggested.isComplete} customStyle={styles.foot} />
      )}
    </PullRefreshScroll>
  );
});

const isEmpty = (rows: unknown[] | null | undefined) => rows === null || rows?.length === 0;

type SectionProps = {title?: string; isEmpty: boolean; children: ReactNode};

/** A white card. One without content closes up. */
function Section({title, isEmpty, children}: SectionProps) {
  const styles = useStyles(createStyles);
  return isEmpty ? null : (
    <View style={styles.section}>
      <SectionCard title={title}>{children}</SectionCard>
    </View>
  );
}

function OnceShown({run}: {run: () => void}) {
  const latest = useRef(run);
  latest.current = run;
  useEffect(() => latest.current(), []);
  return null;
}

const ICON = {width: 40, height: 40, borderRadius: 20};
const LOGO = {width: 64, height: 36, borderRadius: 0};

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    section: {marginTop: margins['margin-xs'], marginHorizontal: margins['margin-xs']},
    goods: {marginTop: margins['margin-xs']},
    foot: {marginBottom: margins['margin-m']},
  });
