import {formatMessage} from '@/services/text';
import type {PromotionGoods} from '../promotionGoods';
import {CommoditySection} from '../promotions/CommoditySection';
import {SeckillCard} from './SeckillCard';

export function SeckillBlock({dataSource}: {dataSource: PromotionGoods[]}) {
  return (
    <CommoditySection title={formatMessage({id: 'discount.type.secKill'})}>
      {dataSource.map(goods => (
        <SeckillCard key={goods.skuId ?? goods.id} goods={goods} />
      ))}
    </CommoditySection>
  );
}
