import {eAccountPage} from './eAccount';

test.each([
  ['an enterprise', {bizUserId: 'a', step: 2, isSubmit: 1}, true, 'EnterpBindphone'],
  ['an enterprise', {bizUserId: 'a', step: 4, isSubmit: 0}, true, 'AccountDetail'],
  ['an enterprise', {bizUserId: 'a', step: 7}, true, 'AccountInfo'],
  ['a person', {bizUserId: 'a', step: 4, isSubmit: 0}, false, 'UniversalAuthentication'],
  ['a person', {bizUserId: 'a', step: 0, isSubmit: 1}, false, 'AccountDetail'],
])('%s with %j goes on elsewhere', (_, record, isOfEnterprise, name) =>
  expect(eAccountPage(record, isOfEnterprise).name).toBe(name),
);
