export const joinCode = {
  'joinCode.ple_write.Invitation': '请填写邀请码',
  'joinCode.ple_.Invitation': '输入邀请码',
  'joinCode.ple_.Invitation6': '请输入上级渠道给您的6位字符邀请码',
  'joinCode.league.channel': '渠道加盟',
  'joinCode.league.i_want': '我要加盟',
};
