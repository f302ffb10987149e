import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {push} from '@/platform/push';
import {usePushTag} from './usePushTag';

jest.mock('@/components/kit/Toast', () => ({Toast: {show: jest.fn()}}));
jest.mock('@/platform/push', () => ({push: {registrationId: jest.fn(async () => 'phone-1')}}));
jest.mock('@/api', () => ({
  PublicApi: {
    postSupportMobilePushDeviceAdd: jest.fn(async () => ({code: 1001, message: '设备已停用'})),
    postSupportMobilePushDeviceDelete: jest.fn(async () => ({code: 1001, message: '没有该设备'})),
  },
}));

const user = {roleId: 1, memberId: 2, userId: 3};

test('the phone is bound under its registration id; only a refused binding is told', async () => {
  const {result} = renderHook(usePushTag);
  expect(result.current.pushId).toBeNull();
  await act(async () => {});
  expect(result.current.pushId).toBe('phone-1');

  await result.current.setTagByPushId(user);
  expect(PublicApi.postSupportMobilePushDeviceAdd).toHaveBeenCalledWith({...user, registrationId: 'phone-1'});
  await result.current.removeTagByPushId(user);
  expect(jest.mocked(Toast.show).mock.calls).toEqual([['设备已停用']]);
});

test('a phone that no message can reach is not bound', async () => {
  jest.clearAllMocks();
  jest.mocked(push.registrationId).mockResolvedValue(null);
  const {result} = renderHook(usePushTag);
  await act(async () => {});
  await result.current.setTagByPushId(user);
  await result.current.removeTagByPushId(user);
  expect(PublicApi.postSupportMobilePushDeviceAdd).not.toHaveBeenCalled();
  expect(PublicApi.postSupportMobilePushDeviceDelete).not.toHaveBeenCalled();
});
