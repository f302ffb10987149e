import {act, renderHook} from '@testing-library/react-native';
import type {LoginResult} from '@/api/types/member';
import {rootStore} from '@/stores';
import {useLogin} from './useLogin';

const mockFinish = jest.fn((user: LoginResult) => rootStore.userStore.setUserInfo(user));
jest.mock('../useFinishLogin', () => ({useFinishLogin: () => ({finishLogin: mockFinish})}));

test('an accepted code is not sent again when only what follows the login has failed', async () => {
  const user = {userId: 1, token: 'new'} as LoginResult;
  const send = jest.fn(async () => ({code: 1000, message: '', data: user}));
  const {result} = renderHook(() => useLogin(undefined));
  const logIn = (smsCode: string) => act(async () => result.current[0]({smsCode}, send, () => undefined));
  await logIn('111111');
  await logIn('111111');
  expect(send).toHaveBeenCalledTimes(1);
  expect(mockFinish.mock.calls).toEqual([[user], [user]]);

  await logIn('222222');
  expect(send).toHaveBeenCalledTimes(2);
  await act(() => rootStore.userStore.removeUserInfo());
  await logIn('222222');
  expect(send).toHaveBeenCalledTimes(3);
});
