/*
 * Loads the latest two purchases of the goods and hands the whole answer to RecordSection, which
 * draws the rows and the waiting and empty states. The head shows the total count and opens the
 * full record page.
 */
import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {TransactionItem} from '../../Records/TransactionItem';
import type {Product} from '../useProductDetail';
import {RecordSection} from './RecordSection';

/** Who bought the goods last. */
export function Transactions({product}: {product: Product}) {
  const navigation = usePageNavigation();
  const {ids, source, settings, productInfo} = product;
  const {commodityId} = ids;
  const {shopId} = source;
  // A missing shop is sent as 0 here, while the record page below gets shopId as it is.
  const transactions = useLoaded(
    () =>
      PublicApi.getOrderMobileCommonProductHistoryPage({
        shopId: shopId ?? 0,
        productId: commodityId,
        current: 1,
        pageSize: 2,
      }),
    [shopId, commodityId],
  );
  // The heading's text id comes from the product's settings. The count reads 0 until the answer
  // arrives, and priceType falls back to 0 while the product info is missing.
  return (
    <RecordSection
      title={formatMessage({id: settings.recordsTitle})}
      link={formatMessage({id: 'stocksSourcing.gongtiao', data: transactions.data?.totalCount ?? 0})}
      onOpen={() =>
        navigation.navigate('StocksSourcingTransactionRecord', {
          commodityId,
          shopId,
          priceType: productInfo?.priceType ?? 0,
        })
      }
      rows={transactions}
      row={transaction => <TransactionItem data={transaction} />}
      empty={formatMessage({id: 'stocksSourcing.zanwujilu~'})}
    />
  );
}
