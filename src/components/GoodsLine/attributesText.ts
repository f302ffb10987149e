import {formatMessage} from '@/services/text';
import {type Attribute, specOf} from '@/stores/order/lines';

/** The chosen attributes in one line: "颜色:米白,尺码:M". */
export function attributesText(attributes: Attribute[] | null | undefined): string {
  if (!attributes) return '';
  if (!Array.isArray(attributes)) return formatMessage({id: 'purchaseOrder.baocuole'});
  return specOf(attributes);
}
