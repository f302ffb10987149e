import {cellWidth} from './cellWidth';

/** Where so many cells end, as the phone adds them up: in numbers of 32 bits. */
function endOf(cells: number, width: number) {
  const cell = Math.fround(
    Math.fround(Math.fround(Number.parseFloat(cellWidth(cells))) * width) * Math.fround(0.01),
  );
  return Array.from({length: cells}).reduce<number>(end => Math.fround(end + cell), 0);
}

test('the cells of a row fit into it on phones of every width', () => {
  const widths = Array.from({length: 200}, (_, step) => Math.fround(300 + (step * 10) / 11));
  const wrapping = [2, 3, 4, 5, 6].flatMap(cells => widths.filter(width => endOf(cells, width) > width));
  expect(wrapping).toEqual([]);
});
