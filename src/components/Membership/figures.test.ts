import {percentOf} from './LevelStrip';
import {levelLook} from './rights';
import {freeBalance} from './useMemberAssets';

test.each([
  [1, 3, 33.33],
  [5, 0, 0],
  [undefined, 100, 0],
])('%s of %s points are %d per cent of the way', (score, next, percent) => {
  expect(percentOf(score, next)).toBe(percent);
});

test.each([
  [{accountBalance: 100.1, lockBalance: 30.2}, '69.90'],
  [{accountBalance: 1_234_567.5, lockBalance: 0}, '1,234,567.50'],
  [{accountBalance: 5, lockBalance: 5}, '0.00'],
  [null, '0.00'],
])('of %j %s can be used', (account, free) => expect(freeBalance(account)).toBe(free));

test('every level has a look', () => {
  expect(levelLook(undefined)).toBe(levelLook(2));
  expect(levelLook(9)).toBe(levelLook(5));
  expect(levelLook(1)).not.toBe(levelLook(2));
});
