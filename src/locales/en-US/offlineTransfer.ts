import type {offlineTransfer as model} from '../zh-CN/offlineTransfer';

export const offlineTransfer: Record<keyof typeof model, string> = {
  'offlineTransfer.payee-name': 'Account name',
  'offlineTransfer.payee-number': 'Account number',
  'offlineTransfer.payee-bank': 'Bank',
  'offlineTransfer.loading': 'Loading',
  'offlineTransfer.erroy': 'Please upload the transfer voucher',
  'offlineTransfer.pay-order': 'Pay order',
  'offlineTransfer.other-money': 'Remittance amount',
  'offlineTransfer.ramarks':
    'Note: for an offline transfer, remit the order amount to the bank account below and upload the remittance voucher; the platform reviews it',
  'offlineTransfer.examine': 'Submit for review',
  'offlineTransfer.dianjishangchuan': 'Tap to upload',
  'offlineTransfer.xianxiazhuanzhangpingzheng': 'Offline transfer voucher',
};
