import type {evaluatingManage as model} from '../zh-CN/evaluatingManage';

export const evaluatingManage: Record<keyof typeof model, string> = {
  'evaluatingManage.Evaluation.wait': 'Pending evaluation',
  'evaluatingManage.Evaluation.ed': 'Evaluated',
  'evaluatingManage.Evaluation.Seller': 'Seller Evaluation',
  'evaluatingManage.Evaluation.manage': 'Evaluation Management',
  'evaluatingManage.Evaluation.write': 'Write an evaluation',
  'evaluatingManage.Evaluation.ple': 'Please enter the evaluation content',
  'evaluatingManage.Evaluation.success': 'Evaluation successful',
  'evaluatingManage.Evaluation.commodity': 'evaluating product',
  'evaluatingManage.Evaluation.send': 'Post evaluation',
  'evaluatingManage.Evaluation.remark_ple':
    'Evaluating products from multiple angles can help more people who want to buy',
  'evaluatingManage.describe.tally': 'Match',
  'evaluatingManage.Merchant._': 'Merchant:',
  'evaluatingManage.satisfy.veryDifference': 'Very dissatisfied',
  'evaluatingManage.satisfy.difference': 'Not satisfied',
  'evaluatingManage.satisfy.generally': 'General',
  'evaluatingManage.satisfy.good': 'Satisfy',
  'evaluatingManage.satisfy.veryGood': 'Very satisfied',
};
