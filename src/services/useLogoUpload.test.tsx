import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {rootStore} from '@/stores';
import {useLogoUpload} from './useLogoUpload';

const save = jest.spyOn(PublicApi, 'postMemberMobileBusinessLogoAdd');
const tell = jest.spyOn(Toast, 'show').mockReturnValue(1);
const done = [{status: 'done', uri: 'https://a.example/new.png'}];

async function upload(...steps: {status: string; uri?: string}[][]) {
  await rootStore.userStore.setUserInfo({userId: 1, logo: 'old.png'} as LoginResult);
  const {result} = renderHook(useLogoUpload);
  await act(() => result.current.onUploadChange([{status: 'ready'}]));
  expect(result.current.isUploading).toBe(true);
  for (const step of steps) await act(() => result.current.onUploadChange(step));
  expect(result.current.isUploading).toBe(false);
  return rootStore.userStore.userInfo?.logo;
}

test('an accepted picture becomes the user’s', async () => {
  save.mockResolvedValue({code: 1000, message: '', data: {}});
  expect(await upload(done)).toBe('https://a.example/new.png');
});

test('a refusal is told, and the old picture stays', async () => {
  save.mockResolvedValue({code: 1001, message: '图片不合规', data: {}});
  expect(await upload(done)).toBe('old.png');
  expect(tell).toHaveBeenCalledWith('图片不合规');
});

test('the spinner ends without an answer, too', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  save.mockRejectedValue({status: 3000});
  expect(await upload(done)).toBe('old.png');
  expect(await upload([{status: 'error'}])).toBe('old.png');
});

test('the picture of the last member is not the next one’s', async () => {
  const {userStore} = rootStore;
  save.mockClear();
  await userStore.setUserInfo({userId: 1} as LoginResult);
  const {result} = renderHook(useLogoUpload);
  await act(() => result.current.onUploadChange([{status: 'ready'}]));
  await userStore.setUserInfo({userId: 2, logo: 'own.png'} as LoginResult);
  await act(() => result.current.onUploadChange(done));
  expect(save).not.toHaveBeenCalled();
  expect(userStore.userInfo?.logo).toBe('own.png');
});
