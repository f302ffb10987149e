import type {electronic as model} from '../zh-CN/electronic';

export const electronic: Record<keyof typeof model, string> = {
  'electronic.error-tips': '계약에 서명하지 못했습니다. 다시 서명하세요',
  'electronic.detail': '전자 계약 상세',
  'electronic.determine': '서명 확인',
  'electronic.apply': '전자계약 신청',
  'electronic.tips1': '계약이 적법하고 유효한지 확인하려면 주문을 제출하기 전에 하세요.',
  'electronic.tips2': '전자계약 증명서 먼저 제출',
  'electronic.tips3': '전자 문서와 자격 문서는 동일한 법적 효력을 갖습니다',
  'electronic.tips4': '전자서명 스탬프 인증',
  'electronic.tips5': '전체 녹음, 안전하고 편리한',
  'electronic.other': '기타 정보 입력',
  'electronic.confirm': '확인',
  'electronic.data': '납품 날짜',
  'electronic.select': '눌러서 선택',
  'electronic.pack': '포장 요구 사항',
  'electronic.fill': '눌러서 입력',
  'electronic.requirement': '기타 요구 사항',
};
