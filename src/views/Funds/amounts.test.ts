import {amountText, rechargeFault, settledAmount, usableOf} from './amounts';

test.each([
  [undefined, '0.00'],
  [0, '0.00'],
  [1234567.891, '1,234,567.89'],
  [35.900000000000006, '35.90'],
])('%d is shown as %s', (amount, text) => expect(amountText(amount)).toBe(text));

test('what is locked can be used in no account, and is taken off once', () => {
  expect(usableOf({accountBalance: 100, lockBalance: 64.1})).toBe(35.9);
  expect(usableOf({accountBalance: 1000, lockBalance: 300, usableBalance: 700}, true)).toBe(700);
});

test.each([
  ['', '0.00', 'pay.balance.ple'],
  ['0', '0.00', 'pay.balance.min'],
  ['0.0', '0.00', 'pay.balance.min'],
  ['5', '5.00', undefined],
  ['0.05', '0.05', undefined],
  ['12.345', '12.345', 'pay.balance.correctPle'],
  ['1e5', '1e5', 'pay.balance.correctPle'],
  ['012', '012', 'pay.balance.correctPle'],
  ['12.', '12.', 'pay.balance.correctPle'],
  ['-5', '-5', 'pay.balance.correctPle'],
])('a recharge of "%s" is left as "%s", and says %s', (text, settled, fault) => {
  expect(settledAmount(text)).toBe(settled);
  expect(rechargeFault(text)).toBe(fault);
});
