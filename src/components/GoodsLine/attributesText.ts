import {type Attribute, specOf} from '@/services/order/lines';
import {formatMessage} from '@/services/text';

/** The chosen attributes in one line: "颜色:米白,尺码:M". */
export function attributesText(attributes: Attribute[] | null | undefined): string {
  if (!attributes) return '';
  if (!Array.isArray(attributes)) return formatMessage({id: 'purchaseOrder.baocuole'});
  return specOf(attributes);
}
