export const versionUpdateInfo = {
  'versionUpdateInfo.banbengengxin': '版本更新',
};
