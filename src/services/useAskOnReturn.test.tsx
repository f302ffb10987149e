import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {removeAsyncStorage, setAsyncStorage, TOKEN} from './storage';
import {useLoaded} from './useLoaded';
import {usePagedList} from './usePagedList';

const listeners = new Map<string, () => void>();
const page = {
  isFocused: () => true,
  addListener(event: string, listener: () => void) {
    listeners.set(event, listener);
    return () => {};
  },
};
const leaveAndReturn = () =>
  act(async () => {
    listeners.get('blur')?.();
    listeners.get('focus')?.();
  });
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={page as never}>{children}</NavigationContext>
);

const ask = jest.fn();

test.each<[string, () => {phase: string; why?: string}]>([
  ['a page', () => useLoaded(ask, [], {refreshOnReturn: true})],
  ['a list', () => usePagedList(ask, [])],
])('%s that has lacked a login says so, and is asked for again once there is one', async (_, useAnswer) => {
  ask.mockReset().mockRejectedValue({code: 1101, message: '请登录'});
  await removeAsyncStorage(TOKEN);
  const {result} = renderHook(useAnswer, {wrapper});
  await act(async () => {});
  expect(result.current.why).toBe('请登录后查看');
  await leaveAndReturn();
  expect(ask).toHaveBeenCalledTimes(1);

  await setAsyncStorage(TOKEN, 'new');
  ask.mockResolvedValue({code: 1000, data: []});
  await leaveAndReturn();
  expect(result.current.phase).toBe('ready');
});

test('a list is asked for again when the app has been away for long, not after a glance elsewhere', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const states = jest.spyOn(AppState, 'addEventListener');
  ask.mockReset().mockResolvedValue({code: 1000, data: []});
  renderHook(() => usePagedList(ask, [], {refreshOnReturn: true}), {wrapper});
  await act(async () => {});
  const leaveApp = (until: number) =>
    act(async () => {
      const tell = states.mock.calls[0][1] as (state: AppStateStatus) => void;
      tell('background');
      now.mockReturnValue(until);
      tell('active');
    });
  await leaveApp(20_000);
  expect(ask).toHaveBeenCalledTimes(1);
  await leaveApp(200_000);
  expect(ask).toHaveBeenCalledTimes(2);
});
