/*
 * Tests the showcase, the news ticker and the unread count against a mocked request and fake
 * timers, so that pauses and turns pass at once. Each test that loads sets its reply before it
 * renders, then advances the clock by 0 ms inside `act` to let the pending promises settle.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import {StyleSheet} from 'react-native';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {InformationTicker} from './InformationTicker';
import {ShowCaseBlock} from './ShowCaseBlock';
import {useUnreadCount} from './useUnreadCount';

const mockNavigate = jest.fn();
/**
 * One object for all renders, so effects that depend on the navigation do not run again. The
 * `mock` prefix lets the hoisted `jest.mock` factories refer to these names.
 */
const mockNavigation = {navigate: mockNavigate};
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));
// Only `request` is replaced; the module's other exports stay real.
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
// The phone moves the titles without our thread, and a test has no phone.
jest.mock('@/components/nativeDriver', () => ({onNativeDriver: false}));
// The position never arrives, so it cannot change the city in the middle of a test.
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

beforeEach(() => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The reply stands for later requests too, until a test sets another.
 */
const answer = (data: unknown) =>
  jest.mocked(request).mockResolvedValue({code: 1000, message: '', data} as never);

test('the showcase has four doors; a double tap opens one page', () => {
  // Types run from 1 to 5, so the second entry is the activity, and the fifth is one more than the
  // block shows. The equal ids do no harm, as the cards are keyed by place.
  const details = ['零食', '安全', '工具', '数码', '多余'].map((name, index) => ({
    type: index + 1,
    id: 7,
    name,
  }));
  render(<ShowCaseBlock config={{status: true, details}} />);
  expect(screen.getAllByRole('link')).toHaveLength(4);
  fireEvent.press(screen.getByLabelText('零食'));
  fireEvent.press(screen.getByLabelText('零食'));
  // The fake clock moves `Date.now` as well. Exactly 500 ms is enough, because the guard drops
  // only what comes sooner.
  jest.advanceTimersByTime(500);
  fireEvent.press(screen.getByLabelText('安全'));
  expect(mockNavigate.mock.calls).toEqual([
    ['ShowCase', details[0]],
    ['Activity', {id: 7}],
  ]);
});

test('the news show one after the other, and the first again after the last', async () => {
  answer({data: [1, 2, 3].map(id => ({id, title: `新闻${id}`}))});
  render(<InformationTicker />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  type Moved = {transform?: {translateY: number}[]} | undefined;
  const offset = () => {
    const title = screen.getByText('新闻1');
    // Climbs from the title to the nearest ancestor with a transform, which is the moving column.
    for (let part = title.parent; part; part = part.parent) {
      const {transform} = (StyleSheet.flatten(part.props.style) as Moved) ?? {};
      if (transform) return transform[0].translateY;
    }
  };
  // The first wait is 3000 ms to the turn, 500 for the ride and 100 to spare; the later ones keep
  // that distance. The column goes from 2 to 2 - 48 = -46, then to 2 - 96 = -94, and jumps back to
  // 2.
  const seen = [offset()];
  for (let turn = 0; turn < 3; turn++) {
    await act(() => jest.advanceTimersByTimeAsync(turn ? 3000 : 3600));
    seen.push(offset());
  }
  expect(seen).toEqual([2, -46, -94, 2]);
});

test('news that were refused come with a pull', async () => {
  jest.mocked(request).mockResolvedValue({code: 4004, message: '', data: null} as never);
  const {rerender} = render(<InformationTicker />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  answer({data: [{id: 1, title: '新闻1'}]});
  // The same ticker stays mounted; only `refreshing` turns true, and that asks again.
  rerender(<InformationTicker refreshing />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('新闻1')).toBeTruthy();
});

test('unread messages are counted while somebody is logged in', async () => {
  const store = new RootStore();
  // Waits for the restore to end, so that it does not race with the user set below.
  await store.userStore.isRestored;
  runInAction(() => {
    store.userStore.userInfo = {userId: 1} as never;
  });
  answer({
    systemUnread: 1,
    tradeUnread: 2,
    purchaseUnread: 0,
    afterSaleUnread: 0,
    capitalUnread: 3,
    noticeUnread: 0,
  });
  const {result, rerender} = renderHook(useUnreadCount, {
    wrapper: ({children}) => <StoreProvider store={store}>{children}</StoreProvider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current).toBe(6);
  runInAction(() => {
    store.userStore.userInfo = null;
  });
  // The component around a tested hook is no MobX observer, so the hook has to be run again to see
  // that the user is gone. The mocked reply would still add up to 6.
  rerender(undefined);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current).toBe(0);
});
