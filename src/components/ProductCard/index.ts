export {ProductCard} from './ProductCard';
export {ProductCardList} from './ProductCardList';
export {ProductCardSkeleton} from './ProductCardSkeleton';
export {_normalizeList, type ProductCardRecord, recordOf} from './record';
