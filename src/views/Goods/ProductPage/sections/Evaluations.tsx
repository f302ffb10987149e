/*
 * Loads the praise rate and the first two good evaluations of the goods and shows them through
 * RecordSection, whose head opens the full record page. The two requests are separate, so the rate
 * and the rows can arrive in either order.
 */
import {observer} from 'mobx-react-lite';
import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {EvaluateItem} from '../../Records/EvaluateItem';
import {GOOD_LEVEL, praiseRateOf} from '../../Records/starLevels';
import type {Product} from '../useProductDetail';
import {RecordSection} from './RecordSection';

/** What buyers like about the goods. */
export const Evaluations = observer(function Evaluations({product}: {product: Product}) {
  const navigation = usePageNavigation();
  // Without a shop and site, shopType is undefined and both requests go out all the same. As an
  // observer, the component draws anew when the store's value changes, and a new shopType is a
  // changed dependency for both.
  const {shopType} = useStores().userStore.shopAndSite ?? {};
  const {commodityId} = product.ids;
  // Used for the rate in the head alone; summary is undefined until the answer is there, and
  // praiseRateOf is called with that too.
  const {data: summary} = useLoaded(
    () => PublicApi.getMemberMobileCommentMallTradeSummary({shopType, productId: commodityId}),
    [shopType, commodityId],
  );
  const evaluations = useLoaded(
    () =>
      PublicApi.getMemberMobileCommentMallTradeHistoryPage({
        shopType,
        productId: commodityId,
        starLevel: GOOD_LEVEL,
        current: 1,
        pageSize: 2,
      }),
    [shopType, commodityId],
  );
  return (
    <RecordSection
      title={formatMessage({id: 'stocksSourcing.pingjia'})}
      link={`${formatMessage({id: 'stocksSourcing.haopinglü'})}${praiseRateOf(summary)}%`}
      onOpen={() => navigation.navigate('StocksSourcingEvaluateRecord', {commodityId, shopType})}
      rows={evaluations}
      row={evaluation => <EvaluateItem data={evaluation} />}
      empty={formatMessage({id: 'stocksSourcing.zanwupingjia~'})}
    />
  );
});
