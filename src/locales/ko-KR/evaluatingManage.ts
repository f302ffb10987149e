import type {evaluatingManage as model} from '../zh-CN/evaluatingManage';

export const evaluatingManage: Record<keyof typeof model, string> = {
  'evaluatingManage.Evaluation.wait': '평가 대기',
  'evaluatingManage.Evaluation.ed': '평가 완료',
  'evaluatingManage.Evaluation.Seller': '판매자 평가',
  'evaluatingManage.Evaluation.manage': '평가 관리',
  'evaluatingManage.Evaluation.write': '평가 작성',
  'evaluatingManage.Evaluation.ple': '평가 내용을 입력하세요',
  'evaluatingManage.Evaluation.success': '평가가 등록되었습니다',
  'evaluatingManage.Evaluation.commodity': '상품 평가',
  'evaluatingManage.Evaluation.send': '평가 등록',
  'evaluatingManage.Evaluation.remark_ple': '상품은 어떠셨나요? 다른 구매자에게 도움이 됩니다',
  'evaluatingManage.describe.tally': '설명 일치',
  'evaluatingManage.Merchant._': '판매자: ',
  'evaluatingManage.satisfy.veryDifference': '매우 불만족',
  'evaluatingManage.satisfy.difference': '불만족',
  'evaluatingManage.satisfy.generally': '보통',
  'evaluatingManage.satisfy.good': '만족',
  'evaluatingManage.satisfy.veryGood': '매우 만족',
};
