import type {newInfo as model} from '../zh-CN/newInfo';

export const newInfo: Record<keyof typeof model, string> = {
  'newInfo.hangqingzixun': '시장 정보 분류',
  'newInfo.remenfenlei': '상위 카테고리',
  'newInfo.zixunyixiajia': '정보가 제거되었습니다',
  'newInfo.lishi': '기록',
  'newInfo.zixunredian': '정보 핫스팟',
  'newInfo.sousuo': '검색',
  'newInfo.meiyougengduoshu': '더 이상 데이터가 없습니다~',
  'newInfo.shoucang': '컬렉션',
  'newInfo.bangzhuxinxi': '도움말 정보',
  'newInfo.zaixiankefu': '온라인 고객 서비스',
  'newInfo.youke': '방문자',
  'newInfo.zuixinfabu': '최신 릴리스',
  'newInfo.zuiduoyuedu': '가장 많이 읽음',
  'newInfo.zuiduoshoucang': '최대 즐겨찾기',
  'newInfo.zuixin': '최신',
  'newInfo.yuedu': '읽기',
  'newInfo.tuijianyuedu': '권장 읽기',
  'newInfo.searchHint': '검색어를 입력해 뉴스를 찾아보세요',
};
