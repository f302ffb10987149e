import type {role as model} from '../zh-CN/role';

export const role: Record<keyof typeof model, string> = {
  'role.title': '역할을 선택하세요',
  'role.tips': '고객님의 선택에 따라 정확한 서비스를 제공해드립니다',
  'role.button': '확인',
  'role.unnamed': '역할 {{number}}',
};
