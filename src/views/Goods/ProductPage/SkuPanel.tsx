import {SkuPopup, type SkuPopupProps} from '@/components/SkuPopup';
import {useHasOpened} from '@/services/useHasOpened';
import {hindrance} from './frame/MainButtons';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';

type Props = Pick<SkuPopupProps<SkuRecord>, 'visible' | 'onClose'> &
  Partial<SkuPopupProps<SkuRecord>> & {product: Product};

/**
 * Where the buyer chooses SKU and quantity of the page's goods; the page around it shows the same. It is built when it
 * first opens, as the page has enough to draw before.
 */
export function SkuPanel({product, ...rest}: Props) {
  if (!useHasOpened(rest.visible)) return null;
  const why = hindrance(product);
  return (
    <SkuPopup
      productInfo={{...product.productInfo}}
      groups={product.groups}
      skuList={product.skuList}
      value={product.currentSku}
      onChange={product.setCurrentSku}
      onStepperChange={product.setQuantity}
      confirmDisabled={!product.delivery.isDeliverable}
      {...rest}
      {...(why && {confirmText: why, confirmDisabled: true, confirmLoading: false})}
    />
  );
}
