import type {kit as model} from '../zh-CN/kit';

export const kit: Record<keyof typeof model, string> = {
  'kit.cancel': '취소',
  'kit.confirm': '확인',
  'kit.close': '닫기',
  'kit.datePicker.title': '날짜 선택',
  'kit.datePicker.placeholder': '날짜를 선택하세요',
  'kit.datePicker.year': '년',
  'kit.datePicker.month': '월',
  'kit.datePicker.day': '일',
  'kit.datePicker.hour': '시',
  'kit.datePicker.minute': '분',
  'kit.datePicker.yearOption': '{{value}}년',
  'kit.datePicker.monthOption': '{{value}}월',
  'kit.datePicker.dayOption': '{{value}}일',
  'kit.datePicker.hourOption': '{{value}}시',
  'kit.datePicker.minuteOption': '{{value}}분',
  'kit.password.show': '비밀번호 표시',
  'kit.password.hide': '비밀번호 숨기기',
  'kit.rating.stars': '별 {{count}}개',
};
