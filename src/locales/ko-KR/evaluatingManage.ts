import type {evaluatingManage as model} from '../zh-CN/evaluatingManage';

export const evaluatingManage: Record<keyof typeof model, string> = {
  'evaluatingManage.Evaluation.wait': '평가 보류 중',
  'evaluatingManage.Evaluation.ed': '평가됨',
  'evaluatingManage.Evaluation.Seller': '판매자 평가',
  'evaluatingManage.Evaluation.manage': '평가 관리',
  'evaluatingManage.Evaluation.write': '평가 작성',
  'evaluatingManage.Evaluation.ple': '평가 내용을 입력하세요',
  'evaluatingManage.Evaluation.success': '평가 성공',
  'evaluatingManage.Evaluation.commodity': '제품 평가',
  'evaluatingManage.Evaluation.send': '평가 등록',
  'evaluatingManage.Evaluation.remark_ple':
    '제품을 여러 각도에서 평가하면 구매하려는 사람들에게 더 많은 도움이 될 수 있습니다',
  'evaluatingManage.describe.tally': '설명 일치',
  'evaluatingManage.Merchant._': '판매자:',
  'evaluatingManage.satisfy.veryDifference': '매우 불만족',
  'evaluatingManage.satisfy.difference': '불만족',
  'evaluatingManage.satisfy.generally': '일반',
  'evaluatingManage.satisfy.good': '만족',
  'evaluatingManage.satisfy.veryGood': '매우 만족',
};
