import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {usePushTag} from './usePushTag';

jest.mock('@/components/kit/Toast', () => ({Toast: {show: jest.fn()}}));
jest.mock('@/platform/push', () => ({push: {registrationId: async () => 'phone-1'}}));
jest.mock('@/api', () => ({
  PublicApi: {
    postSupportMobilePushDeviceAdd: jest.fn(async () => ({code: 1001, message: '设备已停用'})),
    postSupportMobilePushDeviceDelete: jest.fn(async () => ({code: 1001, message: '没有该设备'})),
  },
}));

test('the phone is bound under its registration id; only a refused binding is told', async () => {
  const user = {roleId: 1, memberId: 2, userId: 3};
  const {result} = renderHook(usePushTag);
  expect(result.current.pushId).toBeNull();
  await act(async () => {});
  expect(result.current.pushId).toBe('phone-1');

  await result.current.setTagByPushId(user);
  expect(PublicApi.postSupportMobilePushDeviceAdd).toHaveBeenCalledWith({...user, registrationId: 'phone-1'});
  await result.current.removeTagByPushId(user);
  expect(jest.mocked(Toast.show).mock.calls).toEqual([['设备已停用']]);
});
