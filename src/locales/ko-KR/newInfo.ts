import type {newInfo as model} from '../zh-CN/newInfo';

export const newInfo: Record<keyof typeof model, string> = {
  'newInfo.hangqingzixun': '시장 뉴스 분류',
  'newInfo.remenfenlei': '인기 분류',
  'newInfo.zixunyixiajia': '삭제된 뉴스입니다',
  'newInfo.lishi': '기록',
  'newInfo.zixunredian': '주요 뉴스',
  'newInfo.sousuo': '검색',
  'newInfo.meiyougengduoshu': '더 이상 데이터가 없습니다~',
  'newInfo.shoucang': '찜',
  'newInfo.bangzhuxinxi': '도움말',
  'newInfo.zaixiankefu': '온라인 고객 서비스',
  'newInfo.youke': '비회원',
  'newInfo.zuixinfabu': '최신순',
  'newInfo.zuiduoyuedu': '많이 읽은 순',
  'newInfo.zuiduoshoucang': '찜 많은 순',
  'newInfo.zuixin': '최신',
  'newInfo.yuedu': '회 조회',
  'newInfo.tuijianyuedu': '추천 뉴스',
  'newInfo.searchHint': '검색어를 입력해 뉴스를 찾아보세요',
};
