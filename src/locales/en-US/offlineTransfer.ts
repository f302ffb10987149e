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
    'Note: for an offline transfer, remit the order amount to the bank account below and upload the remittance voucher; the platform checks it',
  'offlineTransfer.examine': 'Submit for approval',
  'offlineTransfer.dianjishangchuan': 'Tap to upload',
  'offlineTransfer.xianxiazhuanzhangpingzheng': 'Offline transfer voucher',
};
