export const role = {
  'role.title': '您的角色是?',
  'role.tips': '我们会根据选择为您提供精准服务',
  'role.button': '确定',
  'role.unnamed': '角色{{number}}',
};
