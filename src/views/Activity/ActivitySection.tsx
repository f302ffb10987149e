import {memo, useCallback, useMemo} from 'react';
import {CommodityList} from '@/components/Commodity';
import {usePageNavigation} from '@/services/navigation';
import {ACTIVITY_NAME_TO_NUMBER} from '@/services/order/activityKinds';
import {formatMessage} from '@/services/text';
import {SeckillBlock} from './flashSale/SeckillBlock';
import {promotionGoods} from './kinds';
import {activityOf, type PromotionGoods} from './promotionGoods';
import {CombinationList} from './promotions/CombinationList';
import {CommoditySection} from './promotions/CommoditySection';
import {combinationRule} from './promotions/combinationRule';
import {GiveCouponList} from './promotions/GiveCouponList';
import {GiveProductList} from './promotions/GiveProductList';
import {SetMealList} from './promotions/SetMealList';
import type {GoodsKind, GoodsSection} from './sections';

type Props = {
  section: GoodsSection;
  /** Whose activities these are: 1 the platform's, else a merchant's. */
  belongType: number;
};

/** The goods of one kind of promotion, each kind in its own form. */
export const ActivitySection = memo(function ActivitySection({section, belongType}: Props) {
  const {kind, title, groups} = section;
  const open = useGoodsOpener(kind, belongType);
  const lists = useMemo(() => groups.map(rows => promotionGoods(kind, rows)), [kind, groups]);
  const [goods] = lists;

  if (kind === 'secKill') return <SeckillBlock dataSource={goods} />;
  if (kind === 'combination') {
    const offers = lists.flatMap(list => {
      const rule = combinationRule(list);
      return rule ? [{list, rule}] : [];
    });
    if (!offers.length) return null;
    return (
      <CommoditySection title={formatMessage({id: 'common.cuxiaozuhe'})}>
        {offers.map(({list, rule}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a combination is known by its position.
          <CombinationList key={index} dataSource={list} rule={rule} belongType={belongType} />
        ))}
      </CommoditySection>
    );
  }
  return (
    <CommoditySection title={title}>
      {kind === 'setMeal' && <SetMealList dataSource={goods} onClick={open} />}
      {kind === 'giveCoupon' && <GiveCouponList dataSource={goods} belongType={belongType} />}
      {kind === 'giveProduct' && (
        <GiveProductList dataSource={goods} belongType={belongType} onClick={open} />
      )}
      {!OWN_LISTS.includes(kind) && (
        <CommodityList
          theme={GRIDS.includes(kind) ? 1 : 0}
          dataSource={goods}
          onClick={open}
          containerStyle={{marginBottom: 0}}
        />
      )}
    </CommoditySection>
  );
});

const OWN_LISTS: GoodsKind[] = ['setMeal', 'giveCoupon', 'giveProduct'];
const GRIDS: GoodsKind[] = ['fullQuantitySub', 'fullQuantityDiscount', 'fullMoneySub', 'fullMoneyDiscount'];

/** Hot-selling and suggested goods are under no activity. */
const NUMBERS: Partial<Record<GoodsKind, number>> = ACTIVITY_NAME_TO_NUMBER;

/** Opens goods with the activity that they are sold under here. */
function useGoodsOpener(kind: GoodsKind, belongType: number) {
  const navigation = usePageNavigation();
  return useCallback(
    (goods: PromotionGoods) => {
      const {productId: commodityId, skuId} = goods;
      if (kind === 'giveProduct') {
        navigation.navigate('StocksSourcingDetail', {commodityId, skuId, belongType});
        return;
      }
      const activityType = NUMBERS[kind];
      const activityId = activityOf(goods, activityType)?.id;
      const page = kind === 'groupPurchase' ? 'StocksSourcingDetailGroup' : 'StocksSourcingDetail';
      navigation.navigate(page, {commodityId, skuId, activityType, activityId, belongType});
    },
    [kind, belongType, navigation],
  );
}
