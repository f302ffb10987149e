import type {ComponentProps, ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {PriceProps} from '@/components/Price';
import type {TagLabel} from '@/components/TagLabel';

/** A small label below the name of goods. */
export type CommodityTag = ComponentProps<typeof TagLabel>;

export type BuyButtonType = 'primary' | 'success' | 'warning' | 'purple' | 'danger';

export type CommodityProps = Omit<PriceProps, 'style'> & {
  /** A tile with the picture on top, or a row with the picture at the left. */
  mode: 'vertical' | 'horizontal';
  id?: Digits;
  productId?: Digits;
  name?: string;
  image?: string | null;
  /** How many were sold; only tiles show it. */
  sale?: number;
  tags?: CommodityTag[];
  /** A badge over the top left corner. */
  topLabel?: ReactNode;
  /** Stands between the tags and the footer. */
  extra?: ReactNode;
  /** Replaces price, sold count and button; null leaves the place empty. */
  footer?: ReactNode;
  btnText?: string;
  btnType?: BuyButtonType;
  /** Only rows have a buy button. */
  showBtn?: boolean;
  onBuyClick?: (goods: {id?: Digits; productId?: Digits}) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the box that holds the picture. */
  verticalImageStyle?: StyleProp<ViewStyle>;
};
