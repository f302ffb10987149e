export const router = {
  'router.zaianyicitui': '再按一次退出应用',
  'router.huanjifen': '换积分',
  'router.kefu': '客服',
  'router.shouye': '首页',
  'router.wode': '我的',
  'router.fenlei': '分类',
  'router.tuijian': '推荐',
  'router.dianpuhuiyuan': '店铺会员',
};
