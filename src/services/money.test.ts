import {
  addMoney,
  multiplyMoney,
  numFormat,
  priceFormat,
  roundMoney,
  subtractMoney,
  writeMoney,
} from './money';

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

test.each<[string, number, number, string]>([
  ['many cheap pieces', multiplyMoney(0.005, 1000), 5, '5.00'],
  ['half a cent', multiplyMoney(10.125, 3), 30.38, '30.38'],
  ['half a cent, taken back', multiplyMoney(10.125, -3), -30.38, '-30.38'],
  ['what no binary number holds', 1.005, 1.01, '1.01'],
  ['a member price', multiplyMoney(8.35, 0.9), 7.52, '7.52'],
  ['texts and gaps', addMoney(0.1, 0.2, '99.5', '¥1,000.00', null, ''), 1099.8, '1099.80'],
  ['a difference', subtractMoney(1.1, 1, 0.1), 0, '0.00'],
])('%s: rounded once, at the end', (_, amount, rounded, text) => {
  expect(roundMoney(amount)).toBe(rounded);
  expect(writeMoney(amount)).toBe(text);
});

test('counts are grouped', () => expect(numFormat(1234567)).toBe('1,234,567'));
