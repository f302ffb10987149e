export const showCase = {
  'showCase.zhengzaijiazai': '正在加载',
  'showCase.meiyougengduola': '没有更多啦',
  'showCase.zanwushuju': '暂无数据',
};
