import type {myCollections as model} from '../zh-CN/myCollections';

export const myCollections: Record<keyof typeof model, string> = {
  'myCollections.word.delect': '삭제',
  'myCollections.word.paroductCollection': '제품 컬렉션',
  'myCollections.word.shopCollection': '쇼핑 컬렉션',
  'myCollections.word.informationCollection': '정보 수집',
  'myCollections.word.myCollection': '내 컬렉션',
  'myCollections.word.readCount': '찾아보기',
  'myCollections.word.flagText': '제거되었습니다',
  'myCollections.word.clinch': '거래',
  'myCollections.word.message': '상점이 닫혔습니다',
  'myCollections.word.message1': '성공적으로 삭제',
  'myCollections.word.message2': '정보가 제거되었습니다',
  'myCollections.word.message3': '제품이 선반에서 제거되었습니다',
  'myCollections.word.message4': '현물 가격',
  'myCollections.word.message5': '요청 가격',
  'myCollections.word.message6': '포인트 사용',
  'myCollections.word.message7': '경품',
};
