export {CouponButton} from './CouponButton';
export {CouponCard} from './CouponCard';
export {CouponPopup} from './CouponPopup';
export {withDates} from './texts';
export type {CouponCardData, CouponCardProps} from './types';
