import {en_US, ko_KR, zh_CN} from '.';
import type {TextId} from './types';

const ids = Object.keys(zh_CN) as TextId[];
const placeholders = (text: string) => [...text.matchAll(/{{(\w+)[:}]/g)].map(([, name]) => name);

test('ids that pages complete with a code have their texts', () => {
  const upTo = (count: number, first: number) => Array.from({length: count}, (_, index) => index + first);
  const built = [
    ...upTo(19, 1).map(type => `components.marketingCard.header.title.${type}`),
    ...upTo(19, 1).map(type => `components.marketingCard.header.explain.${type}`),
    ...upTo(10, 0).map(index => `components.commodity.list.groupnoToText.${index}`),
  ];
  expect(built.filter(id => !(id in zh_CN))).toEqual([]);
});

test.each<[TextId, string]>([
  ['common.cart.2B', '进货单'],
  ['common.cart.2B.add', '加入进货单'],
  ['workbench.zhengzaijiazai', '正在加载'],
  ['workbench.zhengzaijiazai...', '正在加载...'],
  ['workbench.zhifubili', '支付比例(%)：'],
  ['workbench.zhifubili,', '支付比例,支付方式为必填'],
  ['workbench.zhifubili：', '支付比例：'],
])('the look-alike id %s keeps its own text', (id, text) => expect(zh_CN[id]).toBe(text));

describe.each([
  ['Chinese', zh_CN],
  ['English', en_US],
  ['Korean', ko_KR],
])('%s', (_language, table) => {
  test('no text is missing or empty', () => {
    expect(ids.filter(id => !table[id]?.trim())).toEqual([]);
  });

  // Pages tell these apart by their texts alone.
  test.each<[string, TextId[]]>([
    ['units of an activity', ['payOrder.element', 'payOrder.fracture', 'payOrder.piece']],
    ['states of an account setting', ['formInfo.status.no', 'formInfo.status.yes']],
    [
      'groups of the workbench',
      [
        'workbenchHome.management-transaction',
        'workbenchHome.management-want',
        'workbenchHome.management-sale',
        'workbenchHome.business-application',
      ],
    ],
  ])('the %s differ', (_family, family) => {
    expect(new Set(family.map(id => table[id])).size).toBe(family.length);
  });
});

describe.each([
  ['English', en_US],
  ['Korean', ko_KR],
])('%s against Chinese', (_language, table) => {
  test('a text has the placeholders of the Chinese one', () => {
    // Chinese needs a measure word and the list's name where the others do without, and names the tenths of a price
    // that are paid where the others name the percentage that is saved. English words go by a number.
    const optional = ['unit', 'cartType', 'tenths', 'percent', 'goesBy'];
    const needed = (text: string) =>
      placeholders(text)
        .filter(name => !optional.includes(name))
        .sort();
    expect(ids.filter(id => needed(table[id]).join() !== needed(zh_CN[id]).join())).toEqual([]);
  });

  test('no Chinese is left', () => {
    expect(ids.filter(id => /\p{Script=Han}/u.test(table[id]))).toEqual([]);
  });
});
