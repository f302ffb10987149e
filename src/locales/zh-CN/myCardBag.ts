export const myCardBag = {
  'myCardBag.word.cardPackage': '卡包',
  'myCardBag.word.title': '请登录后查看',
  'myCardBag.word.login': '登录',
  'myCardBag.word.back': '返回',
  'myCardBag.word.pointsAvailable': '可用积分',
  'myCardBag.word.cumulativeCashback': '累计返现',
};
