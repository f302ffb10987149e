export {BrandGroupCard} from './BrandGroupCard';
export {HomeBottomLine} from './HomeBottomLine';
export {QualityRecommendTabs} from './QualityRecommendTabs';
export {RecommendationRows} from './RecommendationRows';
export {RecommendationsSkeleton} from './RecommendationsSkeleton';
export {RecommendShops} from './RecommendShops';
