import type {myCollections as model} from '../zh-CN/myCollections';

export const myCollections: Record<keyof typeof model, string> = {
  'myCollections.word.delect': '삭제',
  'myCollections.word.paroductCollection': '상품',
  'myCollections.word.shopCollection': '상점',
  'myCollections.word.informationCollection': '뉴스',
  'myCollections.word.myCollection': '내 찜',
  'myCollections.word.readCount': '회 조회',
  'myCollections.word.flagText': '판매 종료',
  'myCollections.word.clinch': '개 판매',
  'myCollections.word.message': '상점이 닫혔습니다',
  'myCollections.word.message1': '삭제되었습니다',
  'myCollections.word.message2': '삭제된 뉴스입니다',
  'myCollections.word.message3': '판매 종료된 상품입니다',
  'myCollections.word.message4': '바로 구매 가격',
  'myCollections.word.message5': '견적 문의',
  'myCollections.word.message6': '포인트 교환',
  'myCollections.word.message7': '사은품',
};
