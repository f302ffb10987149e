/*
 * Presses through CategoryTree as a user would and checks which first-level tab is selected and
 * what reaches onOpen. The branches are handed over as already loaded, so the panes are there at
 * the first render. A mocked opening count stands in for links that arrive one after another.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {LoadedAnswer} from '@/services/useLoaded';
import {type CategoryBranch, CategoryTree} from '.';

/**
 * Jest lifts the mock above the imports and lets its factory use an outer variable only if the
 * name starts with "mock". The hook reads it at each render, so a raised count takes effect with
 * the next rerender.
 */
let mockOpening = 0;
jest.mock('@/services/useOpening', () => ({useOpening: () => mockOpening}));

const branches: CategoryBranch[] = [
  {id: 1, name: '家用电器', children: [{id: 11, name: '厨房电器', children: [{id: 111, name: '咖啡机'}]}]},
  {id: 2, name: '办公文具', children: [{id: 21, name: '桌面用品'}]},
  {id: 3, name: '图书', children: null},
];
const of = {data: branches, phase: 'ready', reload: async () => undefined} as LoadedAnswer<CategoryBranch[]>;
const chosen = () => screen.getByRole('tab', {selected: true});

test('the left pane chooses what the right one shows; what stands there opens', () => {
  const onOpen = jest.fn();
  render(<CategoryTree of={of} onOpen={onOpen} />);
  fireEvent.press(screen.getByText('咖啡机'));
  fireEvent.press(screen.getByText('办公文具'));
  expect(screen.queryByText('咖啡机')).toBeNull();
  fireEvent.press(screen.getByText('桌面用品'));
  expect(onOpen.mock.calls.map(([{id}]) => id)).toEqual([111, 21]);
});

test('a link shows its category, also one that was followed before; without one nothing changes', () => {
  const show = (startId?: string | number) => <CategoryTree of={of} startId={startId} onOpen={jest.fn()} />;
  const {rerender} = render(show('2'));
  expect(chosen()).toHaveTextContent('办公文具');
  act(() => fireEvent.press(screen.getByText('图书')));
  expect(chosen()).toHaveTextContent('图书');
  // The tap was stored under opening 0. At opening 1 no startId is given, so the tap still counts;
  // at opening 2 the link to '2' outranks it.
  mockOpening++;
  rerender(show());
  expect(chosen()).toHaveTextContent('图书');
  mockOpening++;
  rerender(show('2'));
  expect(chosen()).toHaveTextContent('办公文具');
  // No branch has the id 99, so the tree falls back to the first one.
  rerender(show(99));
  expect(chosen()).toHaveTextContent('家用电器');
});

test('above tags the titles are only titles', () => {
  render(<CategoryTree of={of} look="tags" onOpen={jest.fn()} />);
  expect(screen.getAllByRole('link')).toHaveLength(1);
});
