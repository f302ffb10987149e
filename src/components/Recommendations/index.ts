export {HomeBottomLine} from './HomeBottomLine';
export {QualityRecommendTabs} from './QualityRecommendTabs';
export {RecommendationRows} from './RecommendationRows';
export {RecommendShops} from './RecommendShops';
