import {checkMore, getUrlParams, limitByte, searchRepeatStr} from './utilities';

test.each([
  [1, 10, 10, 25, true],
  [3, 10, 5, 25, false],
  [2, 10, 0, 25, false],
  [1, 10, 10, '10', false],
])('page %i of %i, %i received of %p: more %p', (page, size, received, total, more) => {
  expect(checkMore(page, size, received, total)).toBe(more);
});

test('a Chinese character counts two, an emoji too', () => {
  expect(limitByte('一二三四五六七八九十', {maxByte: 20})).toBe('');
  expect(limitByte('一二三四五六七八九十百', {maxByte: 20})).toBe('不能超过20个字符,或者10个汉字');
  expect(limitByte('👍'.repeat(3), {maxByte: 5, allowChineseTransform: false})).toBe('不能超过5个字符');
});

test('address parameters', () => {
  expect(getUrlParams('https://a.cn/x?id=1&id=2&name=li')).toEqual({
    host: 'https://a.cn/x',
    id: '2',
    name: 'li',
  });
  expect(getUrlParams('id=1')).toEqual({host: '', id: '1'});
  expect(searchRepeatStr('1.2.3', '.')).toBe(3);
  expect(searchRepeatStr('1.2', '.')).toBe(-1);
});
