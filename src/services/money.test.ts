import {addMoney, multiplyMoney, numFormat, priceFormat} from './money';

test.each([
  [12.5, '12.50'],
  [1234567.891, '1,234,567.89'],
  [-1234.5, '-1,234.50'],
  [0.1 + 0.7, '0.80'],
  ['¥12.50', '12.50'],
  ['1,234.00', '1,234.00'],
  [0.0000001, '0.00'],
  [0, 0],
  ['', 0],
  [undefined, 0],
])('%p is shown as %p', (amount, text) => expect(priceFormat(amount)).toBe(text));

test('without decimals an amount is rounded', () => expect(priceFormat(1999.5, 0)).toBe('2,000'));

test('sums and products lose no cent', () => {
  expect(addMoney(0.1, 0.2, '99.5')).toBe(99.8);
  expect(multiplyMoney(19.9, 3)).toBe(59.7);
});

test('counts are grouped', () => expect(numFormat(1234567)).toBe('1,234,567'));
