import type {BuyerOrder} from '@/api/types/order';
import {formatMessage, type TextId} from '@/services/text';
import {OrderAmount} from '../OrderAmount';
import {FactRow} from './FactRow';
import {FoldingCard} from './FoldingCard';

type Amount = 'productAmount' | 'taxes' | 'freight' | 'promotionAmount' | 'couponAmount' | 'deductionAmount';

const PARTS: [label: TextId, sign: '+' | '-', field: Amount][] = [
  ['order.detailInfo.commodityAmount', '+', 'productAmount'],
  ['confirmOrder.tax', '+', 'taxes'],
  ['order.detailInfo.freight', '+', 'freight'],
  ['order.detailInfo.promotions', '-', 'promotionAmount'],
  ['order.detailInfo.coupon', '-', 'couponAmount'],
  ['order.detailInfo.deductionAmount', '-', 'deductionAmount'],
];

/** What the order costs, and on request what that is made of. */
export function AmountsCard({order}: {order: BuyerOrder}) {
  const currency = formatMessage({id: 'common.unit$'});
  return (
    <FoldingCard title={formatMessage({id: 'order.info.pay'})}>
      {isUnfolded => (
        <>
          {isUnfolded &&
            PARTS.map(([label, sign, field]) => (
              <FactRow
                key={field}
                label={formatMessage({id: label})}
                value={`${sign}${currency}${order[field] ?? ''}`}
              />
            ))}
          <FactRow
            label={formatMessage({id: 'order.detailInfo.amountPay'})}
            value={<OrderAmount order={order} amount={order.totalAmount} />}
          />
        </>
      )}
    </FoldingCard>
  );
}
