import type {showCase as model} from '../zh-CN/showCase';

export const showCase: Record<keyof typeof model, string> = {
  'showCase.zhengzaijiazai': '로드 중',
  'showCase.meiyougengduola': '더 이상 없습니다',
  'showCase.zanwushuju': '아직 데이터가 없습니다',
};
