import type {commodityMerge as model} from '../zh-CN/commodityMerge';

export const commodityMerge: Record<keyof typeof model, string> = {
  // Where the goods go
  'commodityMerge.components.stock.address': '배송지',
  'commodityMerge.components.stock.illegal': '현재 이 지역은 배송이 불가합니다',
  'commodityMerge.components.stock.shippingPlace': '발송지',
  'commodityMerge.components.stockAddressPopup.title': '배송지',
  'commodityMerge.components.stockAddressPopup.other': '다른 주소 선택',
  'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder': '선택하세요',
  'commodityMerge.components.deliveryCycle': '배송 주기',
  'commodityMerge.components.deliveryCycle.content': '주문 {{days}}일 후 발송',

  // Import tax
  'commodityMerge.stocksSourcing.components.taxes.label': '세금',
  'commodityMerge.stocksSourcing.components.taxes.taxes': '수입세, 추산{{currency}}{{amount}}',
  'commodityMerge.stocksSourcing.components.taxes.taxes.free': '상품은 부가세 포함',
  'commodityMerge.stocksSourcing.components.taxesPopup.title': '세금 설명',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.label': '수입관세 계산',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.title':
    '수입관세 = 물품의 과세가격(운임 및 보험 포함) * 세율',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.1.description':
    '관세 가치는 최종적으로 세관에 의해 결정됩니다.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.label': '수입 관세 규정',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.title': '거래 한도',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.common.2.description':
    '개인 거래 한도는 RMB 5,000이고 개인 연간 거래 한도는 RMB 26,000입니다. 한도 내에서 수입되는 국경간 전자상거래 소매 수입에 대해 관세율을 일시적으로 0%로 설정하고, 수입부가가치세 및 소비세를 취소·면제하고, 법정납부세액의 70%를 한시적으로 부과한다. .',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.label': '상품 수입세',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.title': '추정',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.1.description':
    '실제 결제 세금은 주문 제출 시 지불해야 하는 총액의 내용에 따릅니다.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label': '수입 관세율',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description':
    '중국 세관은 상품의 카테고리에 따라 세율이 다르다고 규정합니다.',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label': '상품 수입세',
  'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title':
    '이미 구매하신 상품은 해외 전자상거래 수입세가 포함되어 있으며, 개별 상품세는 가맹점이 부담하며, 다시 납부하실 필요가 없습니다.',

  // Exchange goods
  'commodityMerge.changeProduct.nav': '교환 구매 상품',
  'commodityMerge.changeProduct.confirm': '확인',
  'commodityMerge.changeProduct.confirm.success': '성공',
  'commodityMerge.changeProduct.choice': '{{len}}개 선택됨',
  'commodityMerge.changeProduct.choice.required': '교환 구매할 상품을 선택하세요',
  'commodityMerge.changeProduct.tip': '주요 상품을 선택해야 교환 구매를 할 수 있습니다',
  'commodityMerge.changeProduct.current': '현재 상품',
};
