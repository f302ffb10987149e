import {priceText} from './orderTexts';

test.each([
  ['1290.00', 3, '￥1290.00'],
  ['1290.00', 7, '1290积分'],
  ['1290.00', 8, '1290积分'],
  [null, 3, '-'],
])('%p in an order of type %d reads %s', (amount, type, text) => expect(priceText(amount, type)).toBe(text));
