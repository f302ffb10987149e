export const switchCity = {
  'switchCity.title': '切换城市',
  'switchCity.choose': '选择城市',
  'switchCity.search.placeholder': '请输入城市名、拼音或首字母查询',
  'switchCity.current.position': '当前位置',
};
