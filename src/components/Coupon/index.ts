export {CouponButton} from './CouponButton';
export {CouponCard} from './CouponCard';
export {CouponPopup} from './CouponPopup';
export type {CouponCardData, CouponCardProps} from './types';
