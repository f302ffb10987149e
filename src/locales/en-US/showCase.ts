import type {showCase as model} from '../zh-CN/showCase';

export const showCase: Record<keyof typeof model, string> = {
  'showCase.zhengzaijiazai': 'Loading',
  'showCase.meiyougengduola': 'No more',
  'showCase.zanwushuju': 'No data yet',
};
