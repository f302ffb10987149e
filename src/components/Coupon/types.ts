import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** What a coupon card draws; each page fills in what it knows. */
export type CouponCardData = {
  id?: number | string;
  /** The amount taken off. */
  denomination?: number | string;
  /** The order amount from which the coupon applies. */
  useConditionMoney?: number | string;
  name?: string;
  /** 1: a coupon of the platform, else of a merchant. */
  belongType?: number;
  /** 0 to be received, 1 usable, 2 used, 3 expired. */
  status?: number;
  logo?: string;
  /** Days after receipt at which the coupon lapses; takes the place of the end date. */
  invalidDay?: number;
  /** The end as text or as a moment. */
  effectiveTimeEnd?: string | number;
  willOver?: boolean;
  newGet?: boolean;
  validTimeStart?: string | number;
  validTimeEnd?: string | number;
  code?: string;
  useConditionDesc?: string;
};

export type CouponCardProps<Data extends CouponCardData> = {
  data: Data;
  /** Without a size it is the wide card whose details open. */
  size?: 'small' | 'middle';
  customStyle?: StyleProp<ViewStyle>;
  /** The card's button was pressed: `toUse` is called first, then `onClick`. */
  toUse?: (coupon: Data) => void;
  onClick?: (coupon: Data) => void;
  /** Only on the wide card: takes the place of its button or stamp. */
  customRenderRight?: (coupon: Data) => ReactNode;
};

/** What the card's forms are given. */
export type FormProps = {data: CouponCardData; customStyle?: StyleProp<ViewStyle>; onPress: () => void};
