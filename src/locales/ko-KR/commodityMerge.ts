import type {commodityMerge as model} from '../zh-CN/commodityMerge';

export const commodityMerge: Record<keyof typeof model, string> = {
  // Where the goods go
  'commodityMerge.components.stock.address': '배송지',
  'commodityMerge.components.stock.illegal': '현재 이 지역은 배송이 불가합니다',
  'commodityMerge.components.stock.shippingPlace': '발송지',
  'commodityMerge.components.stockAddressPopup.title': '배송지',
  'commodityMerge.components.stockAddressPopup.other': '다른 주소 선택',
  'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder': '선택하세요',
  'commodityMerge.components.deliveryCycle': '발송 기간',
  'commodityMerge.components.deliveryCycle.content': '주문 {{days}}일 후 발송',

  // Import tax
  'commodityMerge.stocksSourcing.components.taxes.label': '세금',
  'commodityMerge.stocksSourcing.components.taxes.taxes': '수입세, 예상 {{currency}}{{amount}}',
  'commodityMerge.stocksSourcing.components.taxes.taxes.free': '세금 포함 상품',
  'commodityMerge.stocksSourcing.components.taxesPopup.title': '세금 설명',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.label': '수입관세 계산',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.title':
    '수입관세 = 물품의 과세가격(운임 및 보험 포함) * 세율',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.description':
    '과세 가격은 세관이 최종 결정합니다',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.label': '수입 관세 규정',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.title': '거래 한도',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.description':
    '개인 한도는 건당 5,000위안, 연간 26,000위안입니다. 한도 내에서 수입하는 해외 온라인 구매 상품에는 현재 관세율 0%가 적용되며, 수입 부가가치세와 소비세는 면세 한도 없이 법정 세액의 70%가 부과됩니다.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.label': '상품 수입세',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.title': '추정',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.description':
    '실제 세금은 주문 제출 시 표시되는 총 결제 금액 내역에 따릅니다',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label': '수입 관세율',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description':
    '중국 세관은 상품 카테고리마다 다른 세율을 적용합니다',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label': '상품 수입세',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title':
    '구매하신 상품 가격에는 수입세가 포함되어 있으며, 일부 상품의 세금은 판매자가 부담합니다. 추가로 납부하실 필요가 없습니다.',

  // Exchange goods
  'commodityMerge.changeProduct.nav': '추가 구매 할인 상품',
  'commodityMerge.changeProduct.confirm': '확인',
  'commodityMerge.changeProduct.confirm.success': '성공',
  'commodityMerge.changeProduct.choice': '{{len}}개 선택됨',
  'commodityMerge.changeProduct.choice.required': '추가 구매할 상품을 선택하세요',
  'commodityMerge.changeProduct.tip': '주요 상품을 선택해야 추가 구매 할인을 받을 수 있습니다',
  'commodityMerge.changeProduct.current': '현재 상품',
};
