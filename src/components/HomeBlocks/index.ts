export {AdvertBanner} from './AdvertBanner';
export {blocksOf, hasEntries} from './blocks';
export {HomeFrame} from './HomeFrame';
export {PromotionCard} from './PromotionCard';
export {Promotions} from './Promotions';
export {QuickNav, type Shortcut} from './QuickNav';
