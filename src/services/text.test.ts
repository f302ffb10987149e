import {formatMessage, joinTexts, questionOf} from './text';

test('a text with its values, unescaped; an id that the table lacks gives the fallback', () => {
  expect(formatMessage({id: 'commodityMerge.changeProduct.choice', len: '2/5'})).toBe('已换购 2/5 件');
  expect(formatMessage({id: 'common.cart.2B'})).not.toBe(formatMessage({id: 'common.cart.2B.add'}));
  expect(formatMessage({id: 'components.none' as never, defaultMessage: '无'})).toBe('无');
});

test('English words go by a number that stands elsewhere', () => {
  jest.doMock('@/locales/zh-CN', () => jest.requireActual('@/locales/en-US'));
  jest.isolateModules(() => {
    const english = require('./text') as typeof import('./text');
    expect(english.formatMessage({id: 'pay.monthOfYear', month: '12'})).toBe('December');
    const coupons = [0, 1, 2, undefined].map(goesBy => english.formatMessage({id: 'member.yhq._', goesBy}));
    expect(coupons).toEqual(['Coupons', 'Coupon', 'Coupons', 'Coupons']);
  });
});

test.each([
  [[59, '秒前'], '59秒前'],
  [[59, 'seconds ago'], '59 seconds ago'],
  [['Monthly sale', 12, 'pieces'], 'Monthly sale 12 pieces'],
  [['Coupon code:', 'A7'], 'Coupon code: A7'],
  [['¥', 12.5], '¥12.5'],
  [['Available', '$8.50'], 'Available $8.50'],
  [['Needs ', 2], 'Needs 2'],
  [['库存', null, '件'], '库存件'],
  [['Amount paid', '(yuan)'], 'Amount paid (yuan)'],
  [['Unused', '(5)'], 'Unused (5)'],
  [['Level 2', '(5)'], 'Level 2 (5)'],
  [['Zhejiang', 'Hangzhou', '18 Main St'], 'Zhejiang Hangzhou 18 Main St'],
  [[1, '{{hour|hours}} ago'], '1 hour ago'],
  [['Total ', '1,001', '{{item|items}}'], 'Total 1,001 items'],
  [['월 판매량', 12, '개'], '월 판매량 12개'],
  [['반품', '수량', '(개)'], '반품 수량(개)'],
])('%j reads %p', (parts, text) => expect(joinTexts(...parts)).toBe(text));

test.each([
  ['shop.other.del', '删除数据后将不可再恢复，是否删除？'],
  ['workbench.shanchushujuhou', '删除数据后将不可再恢复,是否删除?'],
] as const)('%s asks with one mark', (id, text) => expect(questionOf(id)).toBe(text));
