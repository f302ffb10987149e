import {byLetter} from './byLetter';
import {initialOf} from './pinyin';

test('names stand under their letters, whatever script and case, and the others last', () => {
  const names = ['安磐', 'Bosch', '3M', '重庆小面', 'apple', '埃美柯', 'Électro', '', '长虹'];
  expect(byLetter(names, initialOf)).toEqual([
    {key: 'A', items: ['安磐', 'apple', '埃美柯']},
    {key: 'B', items: ['Bosch']},
    {key: 'C', items: ['重庆小面', '长虹']},
    {key: 'E', items: ['Électro']},
    {key: '#', items: ['3M', '']},
  ]);
});
