import {groupsOf} from './groups';

test('companies stand under their letters, and any other one last', () => {
  const companies = [
    {name: '中通快递', sort: 'Z'},
    {name: '安能物流', sort: 'A'},
    {name: '没有字母', sort: null},
    {name: '安得物流', sort: 'A'},
    {name: '顺丰速运', sort: 'S'},
  ];
  expect(groupsOf(companies, '其他').map(({key, items}) => [key, ...items.map(({name}) => name)])).toEqual([
    ['A', '安能物流', '安得物流'],
    ['S', '顺丰速运'],
    ['Z', '中通快递'],
    ['--', '其他'],
  ]);
});
