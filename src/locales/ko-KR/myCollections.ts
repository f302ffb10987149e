import type {myCollections as model} from '../zh-CN/myCollections';

export const myCollections: Record<keyof typeof model, string> = {
  'myCollections.word.delect': '삭제',
  'myCollections.word.paroductCollection': '찜한 상품',
  'myCollections.word.shopCollection': '찜한 상점',
  'myCollections.word.informationCollection': '찜한 정보',
  'myCollections.word.myCollection': '내 찜',
  'myCollections.word.readCount': '회 조회',
  'myCollections.word.flagText': '제거되었습니다',
  'myCollections.word.clinch': '거래',
  'myCollections.word.message': '상점이 닫혔습니다',
  'myCollections.word.message1': '성공적으로 삭제',
  'myCollections.word.message2': '정보가 제거되었습니다',
  'myCollections.word.message3': '제품이 선반에서 제거되었습니다',
  'myCollections.word.message4': '현물 가격',
  'myCollections.word.message5': '요청 가격',
  'myCollections.word.message6': '포인트 사용',
  'myCollections.word.message7': '사은품',
};
