import {act, renderHook} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {rootStore} from '@/stores';
import {useCertification} from './useCertification';

const mockNavigate = jest.fn();
jest.mock('./navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));

const apply = jest.spyOn(PublicApi, 'postOrderMobileSignatureAuthApply');
const toast = jest.spyOn(Toast, 'show').mockReturnValue(0);

async function certify(memberType: number, state: number) {
  runInAction(() => {
    rootStore.userStore.userInfo = {memberType, memberId: 2, memberRoleId: 3} as LoginResult;
  });
  jest
    .spyOn(PublicApi, 'getOrderSignatureAuthAuthState')
    .mockResolvedValue({code: 1000, message: '', data: {state}});
  const {result} = renderHook(useCertification);
  await act(() => result.current.certify());
}

beforeEach(() => {
  jest.clearAllMocks();
  apply.mockResolvedValue({code: 1000, message: '', data: {signatureAuthLogId: 7}});
});

test.each([
  [
    'an enterprise without an application',
    1,
    0,
    1,
    ['Application', {signatureAuthLogId: 7, memberId: 2, roleId: 3}],
  ],
  ['a channel', 3, 0, 1, ['Application', {signatureAuthLogId: 7, memberId: 2, roleId: 3}]],
  ['a person', 4, 0, 1, ['PersonApplication', {signatureAuthLogId: 7}]],
  ['whoever has an application', 1, 3, 0, ['ApplicationDetail']],
])('%s comes to the right page', async (_, memberType, state, applications, page) => {
  await certify(memberType, state);
  expect(apply).toHaveBeenCalledTimes(applications);
  expect(mockNavigate.mock.calls).toEqual([page]);
});

test('a refused application is told and opens nothing', async () => {
  apply.mockResolvedValue({code: 1001, message: '企业资料不完整', data: null as never});
  await certify(1, 0);
  expect(toast.mock.calls).toEqual([['企业资料不完整']]);
  expect(mockNavigate).not.toHaveBeenCalled();
});
