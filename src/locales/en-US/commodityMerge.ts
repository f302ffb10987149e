import type {commodityMerge as model} from '../zh-CN/commodityMerge';

export const commodityMerge: Record<keyof typeof model, string> = {
  // Where the goods go
  'commodityMerge.components.stock.address': 'Deliver to',
  'commodityMerge.components.stock.illegal': 'Delivery is not currently available in this area',
  'commodityMerge.components.stock.shippingPlace': 'Ships from',
  'commodityMerge.components.stockAddressPopup.title': 'Deliver to',
  'commodityMerge.components.stockAddressPopup.other': 'Choose another address',
  'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder': 'Please select',
  'commodityMerge.components.deliveryCycle': 'Dispatch',
  'commodityMerge.components.deliveryCycle.content': 'Ships {{days}} {{day|days}} after your order',

  // Import tax
  'commodityMerge.stocksSourcing.components.taxes.label': 'Taxes',
  'commodityMerge.stocksSourcing.components.taxes.taxes': 'Import tax, estimated at {{currency}}{{amount}}',
  'commodityMerge.stocksSourcing.components.taxes.taxes.free': 'Tax included',
  'commodityMerge.stocksSourcing.components.taxesPopup.title': 'Tax explanation',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.label': 'Import duty calculation',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.title':
    'Import duty = dutiable value of goods (including freight and insurance) * tax rate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.description':
    'The dutiable value is finally determined by the customs',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.label': 'Import duty regulations',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.title': 'Transaction limit',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.description':
    'Each purchase by an individual is limited to RMB 5,000, and all purchases of a year to RMB 26,000. Within these limits, tariffs on goods bought from abroad online are set to 0% for now; import VAT and consumption tax have no tax-free amount and are charged at 70% of the statutory rate for now.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.label': 'Goods import tax',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.title': 'Estimate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.description':
    'The tax you actually pay is part of the total shown when you submit the order',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label': 'Import duty rate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description':
    'Chinese customs taxes each category of goods at its own rate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label': 'Goods import tax',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title':
    'The price already includes import tax; for some products the merchant bears it. You have nothing more to pay.',

  // Exchange goods
  'commodityMerge.changeProduct.nav': 'Add-on deals',
  'commodityMerge.changeProduct.confirm': 'OK',
  'commodityMerge.changeProduct.confirm.success': 'Success',
  'commodityMerge.changeProduct.choice': '{{len}} {{piece|pieces}} selected',
  'commodityMerge.changeProduct.choice.required': 'Please select an add-on product',
  'commodityMerge.changeProduct.tip': 'Select the main product to get its add-on deals',
  'commodityMerge.changeProduct.current': 'Current product',
};
