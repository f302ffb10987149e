import {type App, type Choice, inGroups, isOffered, move} from '.';

const app = (code: number): App => ({code, name: `应用${code}`, sort: code});
const codes = (apps: App[]) => apps.map(({code}) => code);
const shown = ({others}: Choice) => inGroups(others).map(([, apps]) => codes(apps));

test('an application that leaves the favourites comes last under its heading, or brings it back at the end', () => {
  const start: Choice = {favourites: [app(3), app(11)], others: [app(1), app(8), app(2)]};
  expect(shown(start)).toEqual([[1, 2], [8]]);
  const back = move(app(3), start);
  expect(shown(back)).toEqual([[1, 2, 3], [8]]);
  const withoutSale = move(app(8), back);
  expect(codes(withoutSale.favourites)).toEqual([11, 8]);
  expect(shown(move(app(8), withoutSale))).toEqual([[1, 2, 3], [8]]);
});

test.each([
  [2, 1, true],
  [2, 3, false],
  [12, 1, false],
  [12, undefined, true],
])('application %d in a mall of kind %p is offered: %p', (code, shopType, isIn) =>
  expect(isOffered(code, shopType)).toBe(isIn),
);
