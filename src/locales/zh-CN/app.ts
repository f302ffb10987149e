/** What the app's own frame says, beside the pages. */
export const app = {
  'app.pageFailed': '这个页面出了点问题，请重试',
  'app.tooLong': '不能超过{{max}}个字符',
  'app.tooLongChinese': '不能超过{{max}}个字符,或者{{half}}个汉字',
  'app.wechatMissing': '您还没安装微信',
  'app.brand': 'Velmora商城',
};
