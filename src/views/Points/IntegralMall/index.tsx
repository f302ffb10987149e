import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Commodity} from '@/api/types/commodity';
import {BlockBoundary} from '@/components/BlockBoundary';
import {TabBar} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {ProductCardSkeleton} from '@/components/ProductCard';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, useIsMainTab, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {HeaderPill} from '../HeaderPill';
import {pointsCard} from '../pointsCard';
import type {PointsParams} from '../routes';
import {usePointsMall} from '../usePointsMall';
import {Banner} from './Banner';
import {CategoryNav} from './CategoryNav';
import {HotExchange} from './HotExchange';
import {POINT_RANGES} from './ranges';
import {SectionTitle} from './SectionTitle';

const PAGE_SIZE = 8;
const MOST_HOT = 6;
const BY_SALES = 1;

/** All that members can have for their points; also as a main tab. */
export default observer(function IntegralMall({route}: PageProps<PointsParams, 'IntegralMall'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const isMainTab = useIsMainTab();
  const mall = usePointsMall();
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  const [range, setRange] = useState(POINT_RANGES[0]);

  const categories = useLoaded(() => mall.loadCategories(), [mall], {keepsOld: true});
  const hot = useLoaded(
    () => mall.findGoods({current: 1, pageSize: MOST_HOT, orderType: BY_SALES, provinceCode, cityCode}),
    [mall, provinceCode, cityCode],
    {keepsOld: true},
  );

  return (
    <Page
      hasLeft={Boolean(route.params.hasBack) && !isMainTab}
      title={formatMessage({id: 'shop.integral.shop'})}
      extraText={
        <HeaderPill
          label={formatMessage({id: 'shop.integral.my'})}
          onPress={() => navigation.navigate('MyIntegral')}
        />
      }
    >
      <PagedList<Commodity>
        ask={current =>
          mall.findGoods({
            current,
            pageSize: PAGE_SIZE,
            provinceCode,
            cityCode,
            min: range.min,
            max: range.max,
          })
        }
        question={[mall, range, provinceCode, cityCode]}
        pageSize={PAGE_SIZE}
        onPull={() => Promise.all([categories.reload(), hot.reload()])}
        head={
          <View>
            <Banner />
            <BlockBoundary of={categories.data}>
              {Boolean(categories.data?.length) && <CategoryNav categories={categories.data ?? []} />}
            </BlockBoundary>
            <BlockBoundary of={hot.data}>
              <HotExchange goods={hot} />
            </BlockBoundary>
            <SectionTitle icon="gift" title="shop.exchange.Zone" />
          </View>
        }
        stickyHead={
          <View style={styles.ranges}>
            <TabBar
              titles={POINT_RANGES.map(({label}) => formatMessage({id: label}))}
              chosen={POINT_RANGES.indexOf(range)}
              onChoose={index => setRange(POINT_RANGES[index])}
              tabBarProps={{activeColor: ORANGE}}
              tabBarStyle={styles.bar}
              indicatorStyle={styles.underline}
            />
          </View>
        }
        row={pointsCard}
        columns={2}
        separator={8}
        placeholder={<ProductCardSkeleton type="larger" />}
        empty={formatMessage({id: 'shop.other.no_now'})}
        contentStyle={styles.content}
      />
    </Page>
  );
});

const ORANGE = '#EA8000';

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {paddingHorizontal: paddings['padding-xs']},
    ranges: {marginBottom: margins['margin-xs'], backgroundColor: colors.border},
    bar: {borderRadius: 8, backgroundColor: colors.background},
    underline: {backgroundColor: ORANGE},
  });
