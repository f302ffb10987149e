/*
 * Joins the promotion row to its popup through one isOpen flag, and shows neither when the
 * campaign has no coupons and no activities.
 */
import {useState} from 'react';
import {MarketingPopup} from '../promotions/MarketingPopup';
import {PromotionCell} from '../promotions/PromotionCell';
import type {Product} from '../useProductDetail';

/** The row of promotions and coupons, and the panel that it opens. */
export function Promotions({product}: {product: Product}) {
  const [isOpen, setIsOpen] = useState(false);
  const {marketingCampaign: campaign} = product;
  // A missing campaign counts as empty here. One filled list is enough to go on, and past this
  // line TypeScript knows that the campaign is set.
  if (!campaign?.couponList.length && !campaign?.tagDetailList.length) return null;
  return (
    <>
      <PromotionCell campaign={campaign} onPress={() => setIsOpen(true)} />
      <MarketingPopup
        campaign={campaign}
        shopId={product.source.shopId}
        skuId={product.currentSku.skuId}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
