import type {evaluatingManage as model} from '../zh-CN/evaluatingManage';

export const evaluatingManage: Record<keyof typeof model, string> = {
  'evaluatingManage.Evaluation.wait': 'To review',
  'evaluatingManage.Evaluation.ed': 'Reviewed',
  'evaluatingManage.Evaluation.Seller': 'From sellers',
  'evaluatingManage.Evaluation.manage': 'Reviews',
  'evaluatingManage.Evaluation.write': 'Write a review',
  'evaluatingManage.Evaluation.ple': 'Please enter your review',
  'evaluatingManage.Evaluation.success': 'Review posted',
  'evaluatingManage.Evaluation.commodity': 'Review product',
  'evaluatingManage.Evaluation.send': 'Post review',
  'evaluatingManage.Evaluation.remark_ple': 'What do you think of it? Your review helps other buyers',
  'evaluatingManage.describe.tally': 'As described',
  'evaluatingManage.Merchant._': 'Merchant: ',
  'evaluatingManage.satisfy.veryDifference': 'Very dissatisfied',
  'evaluatingManage.satisfy.difference': 'Dissatisfied',
  'evaluatingManage.satisfy.generally': 'Neutral',
  'evaluatingManage.satisfy.good': 'Satisfied',
  'evaluatingManage.satisfy.veryGood': 'Very satisfied',
};
