/*
 * Checks the arithmetic and the text rules beneath the kit: lengths and fonts scaled for given
 * phones, dates as text, emptiness, and picture addresses. The scaling tests load a fresh copy of
 * the scale module for each phone, while the others use the modules imported at the top. Those
 * imported copies share one Widget, so the base address set in the last test reaches imgUrl.
 */
import {imgUrl} from './imgUrl';
import {dateFormat, equals, isEmpty, selfOr} from './values';
import {Widget} from './Widget';

type Phone = {width: number; height: number; ratio: number};

/** The scaling as it is on a phone of that size, which it reads once. */
function scaleOn({width, height, ratio}: Phone): typeof import('./scale') {
  // The order matters: after the reset, React Native is loaded and its getters are replaced, and
  // only then is the scale module loaded, which reads the window and the pixel ratio while
  // loading.
  jest.resetModules();
  const {Dimensions, PixelRatio} = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({width, height, scale: ratio, fontScale: 1});
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  return require('./scale');
}

const small = {width: 360, height: 640, ratio: 3};
const large = {width: 411, height: 731, ratio: 2.625};

// Lengths are rounded up: on the small phone -5 * 360 / 375 is -4.8 and becomes -4, on the large
// one 1.096 becomes 2.
test.each([
  [small, 100, 96],
  [small, -5, -4],
  [large, 1, 2],
  [large, 100, 110],
])('on %j a length of %d is %d', (phone, length, scaled) =>
  expect(scaleOn(phone).XSize(length)).toBe(scaled),
);

// The height factor is the smaller one here: 14 * 640 / 677 is about 13.235, or 39.7 physical
// pixels, which rounds to 40 and gives 13.333.
test.each([
  [small, 14, 13.333],
  [small, 18, 17],
  [large, 14, 15.238],
])('on %j a font size of %d is %d', (phone, size, scaled) =>
  expect(scaleOn(phone).XTSize(size)).toBeCloseTo(scaled, 3),
);

// At ratio 2 a border of 0.5 is one physical pixel and stays, though scaling would make it 1.
test('a style keeps its percentages, its hairlines and what is no length', () => {
  const {ResetStyle} = scaleOn({width: 750, height: 1400, ratio: 2});
  const style = [
    {width: '100%', flex: 1, borderWidth: 0.5},
    {borderRadius: 4, padding: 10},
  ] as const;
  expect(ResetStyle(style as never)).toEqual({
    width: '100%',
    flex: 1,
    borderWidth: 0.5,
    borderRadius: 8,
    padding: 20,
  });
});

test('a reference screen without a size turns scaling off', () => {
  const {XSize} = scaleOn(small);
  // Widget is required again to get the copy that the reloaded scale module uses; the one imported
  // at the top is another object.
  require('./Widget').Widget.initReferenceScreen(0, 0);
  expect(XSize(100)).toBe(100);
});

// May lies in quarter floor(4 / 3) + 1 = 2. Only the first MM is replaced, and a text already
// shaped like a date ignores the pattern.
test.each([
  ['2024-1-5', 'yyyy/MM', '2024-1-5'],
  [new Date(2024, 0, 5, 9, 7), 'yyyy-MM-dd hh:mm', '2024-01-05 09:07'],
  [new Date(2024, 0, 5).getTime(), 'yy/M/d', '24/1/5'],
  [new Date(2024, 4, 5, 0, 0, 0, 7), 'q S MM MM', '2 7 05 MM'],
  ['no date', 'yyyy', ''],
])('dateFormat of %s with %s', (date, pattern, text) => expect(dateFormat(date, pattern)).toBe(text));

test('what counts as empty', () => {
  expect([null, undefined, [], '  '].every(isEmpty)).toBe(true);
  expect([0, false, {}, [0], 'a'].some(isEmpty)).toBe(false);
  // An empty list counts as empty, yet selfOr returns it and not the fallback.
  expect([selfOr('', 'x'), selfOr(0, 'x'), selfOr([]), selfOr(null)]).toEqual(['x', 0, [], null]);
  expect([equals('ABC', 'abc'), equals('ABC', 'abc', false), equals('1', 1)]).toEqual([true, false, false]);
});

test('a picture by name lies below the base address', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(imgUrl('logo')).toEqual({uri: 'logo.png'});
  Widget.initResource('pictures');
  // One warning came from looking up a name without a base address, the other from the refused
  // 'pictures'.
  expect(warn).toHaveBeenCalledTimes(2);
  // The closing slash is needed, because names are appended directly.
  Widget.initResource('https://shop.example/');
  expect(
    ['logo', 'logo.jpeg', 'HTTP://a/b', 'data:image/png;base64,AA', 7].map(value => imgUrl(value)),
  ).toEqual([
    {uri: 'https://shop.example/logo.png'},
    {uri: 'https://shop.example/logo.jpeg'},
    {uri: 'HTTP://a/b'},
    {uri: 'data:image/png;base64,AA'},
    7,
  ]);
});
