import type {FormField} from '@/api/types/member';
import {answersOf, firstAnswers} from './answers';

const area = {provinceCode: '330000', cityCode: '330100'};

test('a stored choice is the option that it stands for, whether the gateway sends it as a number or as text', () => {
  const field = {fieldLocalName: '', fieldEnum: [{label: '有', value: 1}]};
  const elements = [
    {...field, fieldName: 'one', fieldType: 'select', fieldValue: '1'},
    {...field, fieldName: 'many', fieldType: 'checkbox', fieldValue: ['1']},
  ];
  expect(firstAnswers([{groupName: '', elements}] as never)).toEqual({one: 1, many: [1]});
});

test.each<[FormField['fieldType'], unknown, unknown, unknown]>([
  ['string', undefined, undefined, ''],
  ['long', 12, undefined, 12],
  ['select', 'A_1', undefined, 'A_1'],
  ['select', 'gone', 'A_1', 'A_1'],
  ['upload', 'https://a/1.png', undefined, 'https://a/1.png'],
  ['file', undefined, undefined, ''],
  ['file', undefined, ['a.png', 'b.png'], 'a.png,b.png'],
  ['checkbox', [1, 2], undefined, [1, 2]],
  ['area', area, undefined, area],
  ['area', undefined, {...area, districtCode: '330106', names: '浙江省'}, {...area, districtCode: '330106'}],
  ['area', undefined, undefined, {}],
  ['list', undefined, undefined, [{}]],
])('a field of kind %s, stored as %j, then set to %j, is sent as %j', (fieldType, fieldValue, set, sent) => {
  const groups = [
    {groupName: '', elements: [{fieldName: 'a', fieldLocalName: '', fieldType, fieldValue}]},
  ] as never;
  const values = {...firstAnswers(groups), ...(set !== undefined && {a: set})};
  expect(answersOf(groups, values)).toEqual({a: sent});
});
