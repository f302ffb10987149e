export const passwordrecovery = {
  'passwordrecovery.phone': '请输入手机号',
  'passwordrecovery.email': '请输入邮箱',
  'passwordrecovery.email2': '请输入邮箱账号',
  'passwordrecovery.retrieve-phone': '手机号找回',
  'passwordrecovery.retrieve-email': '邮箱找回',
  'passwordrecovery.newxt': '下一步',
};
