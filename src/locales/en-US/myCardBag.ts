import type {myCardBag as model} from '../zh-CN/myCardBag';

export const myCardBag: Record<keyof typeof model, string> = {
  'myCardBag.word.cardPackage': 'Wallet',
  'myCardBag.word.title': 'Please log in to view',
  'myCardBag.word.login': 'Log in',
  'myCardBag.word.back': 'Back',
  'myCardBag.word.pointsAvailable': 'Available points',
  'myCardBag.word.cumulativeCashback': 'Total cashback',
};
