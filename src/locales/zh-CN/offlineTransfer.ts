export const offlineTransfer = {
  'offlineTransfer.payee-name': '收款户名',
  'offlineTransfer.payee-number': '收款卡号',
  'offlineTransfer.payee-bank': '开户银行',
  'offlineTransfer.loading': '正在加载',
  'offlineTransfer.erroy': '请上传转账凭证',
  'offlineTransfer.pay-order': '支付订单',
  'offlineTransfer.other-money': '汇款金额',
  'offlineTransfer.ramarks': '注：线下转账为买家把订单金额汇入到下方的银行账户，并上传汇款凭证由平台进行审核',
  'offlineTransfer.examine': '提交审核',
  'offlineTransfer.dianjishangchuan': '点击上传',
  'offlineTransfer.xianxiazhuanzhangpingzheng': '线下转账凭证',
};
