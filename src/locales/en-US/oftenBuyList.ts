import type {oftenBuyList as model} from '../zh-CN/oftenBuyList';

export const oftenBuyList: Record<keyof typeof model, string> = {
  'oftenBuyList.shelf': 'This product is no longer available',
  'oftenBuyList.success-add': 'Added to the purchase list',
  'oftenBuyList.inquiry': 'Inquire now',
  'oftenBuyList.purchase': 'Frequently bought',
  'oftenBuyList.product-name-input': 'Product name',
  'oftenBuyList.un-has-more': 'No more',
  'oftenBuyList.purchased': 'Bought',
  'oftenBuyList.second': '{{time|times}}',
  'oftenBuyList.yixiajia': 'No longer available',
  'oftenBuyList.add': 'Add to list',
};
