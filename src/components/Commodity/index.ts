export {BuyButton} from './BuyButton';
export {Commodity} from './Commodity';
export {CommodityList, type TapPlace} from './CommodityList';
export {CommoditySkeleton} from './CommoditySkeleton';
export {SimpleCommodity, type SimpleGoods} from './SimpleCommodity';
export type {BuyButtonType, CommodityProps, CommodityTag} from './types';
