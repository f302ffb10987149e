import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {NearScreen} from '@/components/NearScreen';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {GoodsParams} from '../routes';
import {Anchor} from './Anchor';
import type {ProductKind} from './kinds';
import {Evaluations} from './sections/Evaluations';
import {Promotions} from './sections/Promotions';
import {SetMeals} from './sections/SetMeals';
import {Transactions} from './sections/Transactions';
import {type ProductIds, useProductDetail} from './useProductDetail';

const KIND_OF_PAGE = {
  StocksSourcingDetail: 'spot',
  ShopStocksSourcingDetail: 'spot',
  StocksSourcingDetailGroup: 'group',
  SoleSourcingDetail: 'consulting',
  ShopSoleSourcingDetail: 'consulting',
  PointsSourcingDetail: 'points',
  ShopPointsSourcingDetail: 'points',
} satisfies Partial<Record<keyof GoodsParams, ProductKind>>;

const numberOf = (digits: unknown) => Number(digits) || undefined;

/** The page of one goods. Another goods on the same page begins anew, with nothing of the last one. */
export default function ProductPage({route}: PageProps<GoodsParams, keyof typeof KIND_OF_PAGE>) {
  const {commodityId, skuId, channelMemberId} = route.params;
  const ids = useMemo(
    () => ({
      commodityId: Number(commodityId),
      skuId: numberOf(skuId),
      channelMemberId: numberOf(channelMemberId),
    }),
    [commodityId, skuId, channelMemberId],
  );
  return <ProductOf key={Object.values(ids).join()} kind={KIND_OF_PAGE[route.name]} ids={ids} />;
}

const ProductOf = observer(function ProductOf({kind, ids}: {kind: ProductKind; ids: ProductIds}) {
  const styles = useStyles(createStyles);
  const product = useProductDetail(kind, ids);
  const {settings} = product;
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: settings.title})} />
      <Anchor>
        <Anchor.Item title={formatMessage({id: 'stocksSourcing.shangpin'})}>
          {settings.hasPromotions && <Promotions product={product} />}
          {settings.hasPromotions && <SetMeals product={product} />}
        </Anchor.Item>
        <Anchor.Item title={formatMessage({id: 'stocksSourcing.pingjia'})}>
          <NearScreen height={120}>
            <Evaluations product={product} />
          </NearScreen>
        </Anchor.Item>
        <Anchor.Item title={formatMessage({id: 'stocksSourcing.chengjiao'})}>
          <NearScreen height={120}>
            <Transactions product={product} />
          </NearScreen>
        </Anchor.Item>
      </Anchor>
    </View>
  );
});

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});
