export {MARKETING_TYPE_LIST, type MarketingKind} from './kinds';
export type {FreshCoupon} from './loading/blocks';
export {useMarketingBlocks} from './loading/useMarketingBlocks';
export {MarketingBlockCard} from './MarketingBlockCard';
export {MarketingCard, type MarketingCardProps, MarketingCardSkeleton} from './MarketingCard';
export type {MarketingDetails, MarketingGoodsItem, SetMealOffer} from './types';
