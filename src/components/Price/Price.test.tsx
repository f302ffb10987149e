/*
 * Tests which texts a price ends up as, for Price with its promotion rules and for PriceText with
 * each way of treating decimals.
 */
import {render, screen} from '@testing-library/react-native';
import {Price, PriceText} from '.';
import type {DecimalRule} from './parts';

// Decimals are neither rounded nor filled up: 15.5 stays 15.5, and only missing ones become .00.
// The list price follows only when it differs from the promotion price.
test.each([
  [{price: 12}, ['￥12.00']],
  [{price: 12.345}, ['￥12.345']],
  [{}, ['￥0.00']],
  [{price: 20, discount: 15.5}, ['￥15.5', '￥20']],
  [{price: 20, discount: 0}, ['￥20.00']],
  [{price: 20, discount: 20}, ['￥20.00']],
  [{discount: 9.9}, ['￥9.9']],
  [{price: 20, isFree: true}, ['￥0.00', '￥20']],
  [{price: 20, priceType: 2}, []],
])('promotion price %j', (props, texts) => {
  render(<Price {...props} />);
  expect(shownTexts()).toEqual(texts);
});

// The former price equals the amount in each row, so it must never add a second text.
test.each<[number | string | undefined, DecimalRule, string[]]>([
  ['1,234.50', 'texts', ['¥1,234.50']],
  ['99', 'texts', ['¥99.00']],
  [99, 'texts', ['¥99']],
  [0, 'texts', ['¥0']],
  [0, 'textsAndZero', ['¥0.00']],
  [12.5, 'textsAndZero', ['¥12.5']],
  [undefined, 'textsAndZero', []],
  ['', 'texts', []],
])('%p with decimals for %s', (amount, decimals, texts) => {
  render(<PriceText amount={amount} former={amount} currency="¥" decimals={decimals} />);
  expect(shownTexts()).toEqual(texts);
});

/** The outer texts, each with what stands inside it. */
const shownTexts = () => screen.queryAllByText(/^[￥¥]/).map(text => flatten(text.props.children));

/**
 * Joins sign, nested whole part and decimals into one text such as ￥12.00, following elements
 * through their children.
 */
const flatten = (children: unknown): string => {
  if (Array.isArray(children)) return children.map(flatten).join('');
  const inner = (children as {props?: {children: unknown}})?.props?.children;
  return inner === undefined ? String(children ?? '') : flatten(inner);
};
