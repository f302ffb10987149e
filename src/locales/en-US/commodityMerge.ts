import type {commodityMerge as model} from '../zh-CN/commodityMerge';

export const commodityMerge: Record<keyof typeof model, string> = {
  // Where the goods go
  'commodityMerge.components.stock.address': 'Deliver to',
  'commodityMerge.components.stock.illegal': 'Delivery is not currently available in this area',
  'commodityMerge.components.stock.shippingPlace': 'Ships from',
  'commodityMerge.components.stockAddressPopup.title': 'Deliver to',
  'commodityMerge.components.stockAddressPopup.other': 'Choose another address',
  'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder': 'Please select',
  'commodityMerge.components.deliveryCycle': 'Delivery Cycle',
  'commodityMerge.components.deliveryCycle.content': 'Ships {{days}} days after your order',

  // Import tax
  'commodityMerge.stocksSourcing.components.taxes.label': 'Taxes',
  'commodityMerge.stocksSourcing.components.taxes.taxes': 'Import tax, estimated at {{currency}}{{amount}}',
  'commodityMerge.stocksSourcing.components.taxes.taxes.free': 'Goods are tax-included',
  'commodityMerge.stocksSourcing.components.taxesPopup.title': 'Tax explanation',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.label': 'Import duty calculation',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.title':
    'Import duty = dutiable value of goods (including freight and insurance) * tax rate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.description':
    'The dutiable value is finally determined by the customs',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.label': 'Import duty regulations',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.title': 'Transaction limit',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.description':
    'The individual transaction limit is RMB 5,000, and the individual annual transaction limit is RMB 26,000. For cross-border e-commerce retail imported goods imported within the limit, the tariff rate is temporarily set to 0%; the import value-added tax and consumption tax are cancelled and the tax exemption is temporarily levied at 70% of the statutory tax payable.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.label': 'Goods import tax',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.title': 'Estimate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.description':
    'The actual settlement tax is subject to the details of the total amount payable when the order is submitted',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label': 'Import duty rate',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description':
    'China Customs stipulates that different categories of goods have different tax rates',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label': 'Goods import tax',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title':
    'The products you purchased already include cross-border e-commerce import tax, and the individual product tax is borne by the merchant, and you do not need to pay it again.',

  // Exchange goods
  'commodityMerge.changeProduct.nav': 'Add-on deals',
  'commodityMerge.changeProduct.confirm': 'OK',
  'commodityMerge.changeProduct.confirm.success': 'Success',
  'commodityMerge.changeProduct.choice': '{{len}} pieces selected',
  'commodityMerge.changeProduct.choice.required': 'Please select an add-on product',
  'commodityMerge.changeProduct.tip': 'Select the main product to get its add-on deals',
  'commodityMerge.changeProduct.current': 'Current product',
};
