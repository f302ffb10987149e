import {act, renderHook} from '@testing-library/react-native';
import {usePicking} from './usePicking';

type Line = {key: number; goods: string; count?: number};

const start = (value: Line[], isOnce: boolean) =>
  renderHook(() =>
    usePicking({
      value,
      isOnce,
      keyOf: (line: Line) => line.key,
      lineOf: (goods: {id: number; name: string}, key): Line => ({
        key: isOnce ? goods.id : key,
        goods: goods.name,
      }),
    }),
  ).result;

test('ticked goods become lines behind those that are there, and only kept lines are handed over', () => {
  const picking = start([{key: 2, goods: '水壶'}], false);
  act(() => picking.current.tick({id: 1, name: '水壶'}));
  act(() => picking.current.tick({id: 5, name: '音箱'}));
  act(() => picking.current.takeTicked());
  expect(picking.current.lines.map(({key, goods}) => key + goods)).toEqual(['2水壶', '3水壶', '4音箱']);
  act(() => picking.current.toggleKept(3));
  expect(picking.current.result().map(({key}) => key)).toEqual([2, 4]);
});

test('where each goods stand once, a chosen line keeps its figures, and one that is unticked goes', () => {
  const picking = start(
    [
      {key: 1, goods: '水壶', count: 3},
      {key: 5, goods: '音箱', count: 2},
    ],
    true,
  );
  act(() => picking.current.tick({id: 5, name: '音箱'}));
  act(() => picking.current.tick({id: 7, name: '充电宝'}));
  expect(picking.current.count).toBe(2);
  expect([1, 5, 7].map(id => picking.current.isTicked({id, name: ''}))).toEqual([true, false, true]);
  act(() => picking.current.takeTicked());
  expect(picking.current.lines).toEqual([
    {key: 1, goods: '水壶', count: 3},
    {key: 7, goods: '充电宝'},
  ]);
});
