export {AdvertBanner} from './AdvertBanner';
export {HomeFrame} from './HomeFrame';
export {PromotionCard} from './PromotionCard';
export {QuickNav, type Shortcut} from './QuickNav';
