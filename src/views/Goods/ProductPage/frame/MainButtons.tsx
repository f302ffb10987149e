import type {ReactNode} from 'react';
import {DetailButton} from '@/components/DetailButton';
import {PRICE_TYPE_GIFT} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import type {Product} from '../useProductDetail';
import {GoodsAction} from './GoodsAction';

export type MainButton = {
  key: string;
  label: ReactNode;
  /** What it does, where the label is more than a text. */
  accessibilityLabel?: string;
  type?: 'primary' | 'elegant' | 'warning';
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
};

/** Why the goods can't be had now, if they can't. */
export function hindrance({answer, productInfo}: Product) {
  if (!productInfo && answer.phase === 'loading') return formatMessage({id: 'common.zhengzaijiazai'});
  if (productInfo?.priceType === PRICE_TYPE_GIFT) return formatMessage({id: 'stocksSourcing.gift.disabled'});
  return productInfo?.isPublish ? undefined : formatMessage({id: 'stocksSourcing.shangpinyixiajia'});
}

/** As high with one line as with two, for English labels. */
const BUTTON = {minHeight: 44, paddingVertical: 4, paddingHorizontal: 4};

/** The buttons that lead to the goods, or one that says why there are none. */
export function MainButtons({product, buttons}: {product: Product; buttons: MainButton[]}) {
  const why = hindrance(product);
  const shown: MainButton[] = why ? [{key: 'none', label: why, disabled: true}] : buttons;
  return shown.map(({key, label, type = 'primary', ...button}) => (
    <GoodsAction.Button key={key}>
      <DetailButton block lines={2} type={type} customStyle={BUTTON} {...button}>
        {label}
      </DetailButton>
    </GoodsAction.Button>
  ));
}
