export const commodityMerge = {
  // Where the goods go
  'commodityMerge.components.stock.address': '配送至',
  'commodityMerge.components.stock.illegal': '该地区暂不支持配送',
  'commodityMerge.components.stock.shippingPlace': '发货地',
  'commodityMerge.components.stockAddressPopup.title': '配送至',
  'commodityMerge.components.stockAddressPopup.other': '选择其他地址',
  'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder': '请选择',
  'commodityMerge.components.deliveryCycle': '发货周期',
  'commodityMerge.components.deliveryCycle.content': '下单后{{days}}天发货',

  // Import tax
  'commodityMerge.stocksSourcing.components.taxes.label': '税费',
  'commodityMerge.stocksSourcing.components.taxes.taxes': '进口税，预计{{currency}}{{amount}}',
  'commodityMerge.stocksSourcing.components.taxes.taxes.free': '商品已包税',
  'commodityMerge.stocksSourcing.components.taxesPopup.title': '税费说明',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.label': '进口税计算',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.title':
    '进口税=商品完税价格(含运费、保险费)* 税率',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.description':
    '完税价格由海关最终认定',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.label': '进口税规定',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.title': '交易限额',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.description':
    '个人单笔交易限制人民币5000元，个人年度交易限值人民币26000元。在限值以内进口的跨境电子商务零售进口商品，关税税率暂设为0%；进口环节增值税、消费税取消免征税额，暂按法定应纳税额的70%征收。',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.label': '商品进口税',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.title': '预计',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.description':
    '实际结算税费以提交订单时的应付总金额明细为准',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label': '进口税税率',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description':
    '中国海关规定，不同类目商品征收税率不同',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label': '商品进口税',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title':
    '您所购买的商品已包含跨境电商进口税，个别商品税费由商家承担，您无需再行支付。',

  // Exchange goods
  'commodityMerge.changeProduct.nav': '换购商品',
  'commodityMerge.changeProduct.confirm': '确 定',
  'commodityMerge.changeProduct.confirm.success': '添加成功',
  'commodityMerge.changeProduct.choice': '已换购 {{len}} 件',
  'commodityMerge.changeProduct.choice.required': '请选择需要换购的商品',
  'commodityMerge.changeProduct.tip': '主商品必须选中才能换购商品哦！',
  'commodityMerge.changeProduct.current': '当前商品',
};
