/** What the kit's own controls say. */
export const kit = {
  'kit.cancel': '取消',
  'kit.confirm': '确定',
  'kit.close': '关闭',
  'kit.datePicker.title': '日期选择',
  'kit.datePicker.placeholder': '请选择日期',
  'kit.datePicker.year': '年',
  'kit.datePicker.month': '月',
  'kit.datePicker.day': '日',
  'kit.datePicker.hour': '时',
  'kit.datePicker.minute': '分',
  'kit.password.show': '显示密码',
  'kit.password.hide': '隐藏密码',
  'kit.rating.stars': '{{count}}颗星',
};
