import {maskName, securityRows} from './securityRows';

test.each([
  ['林', '林'],
  ['林夏', '林*'],
  ['欧阳小夏', '欧**夏'],
])('the name %s reads %s', (name, masked) => expect(maskName(name)).toBe(masked));

test('what is missing reads as not set', () => {
  const rows = securityRows({
    rate: 40,
    isAuth: false,
    email: '',
    phone: '+86 13800138000',
    hasPayPassword: 0,
  });
  expect(rows.map(({value}) => value)).toEqual([
    '未认证',
    '已设置',
    '未设置',
    '+86 13800138000',
    '未设置',
    '去注销',
  ]);
});
