import type {role as model} from '../zh-CN/role';

export const role: Record<keyof typeof model, string> = {
  'role.title': 'What is your role?',
  'role.tips': 'We will provide you with precise services based on your choice',
  'role.button': 'OK',
  'role.unnamed': 'Role {{number}}',
};
