import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {PublicApi} from '@/api';
import {packages} from '@/platform/packages';
import * as settings from '@/settings';
import {UpdateOffer} from './UpdateOffer';

jest.mock('@/platform/installedApp', () => ({installedApp: {version: () => '1.2.3'}}));
jest.mock('@/platform/packages', () => ({packages: {download: jest.fn(), install: jest.fn()}}));

const findNew = jest.spyOn(PublicApi, 'getManageMobileAppVersionFindNew');
const download = jest.mocked(packages.download);

/** Lets replies arrive and animations end. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function offer(version: unknown, type = 0) {
  const installPack = 'https://app.example/new.apk';
  findNew.mockResolvedValue({code: 1000, message: '', data: {id: 5, version, type, installPack} as never});
  render(<UpdateOffer />);
  await settle();
}
const button = (name: string) => screen.getByRole('button', {name});

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test('a newer version is offered with its full name, and can be put off', async () => {
  await offer('v1.2.4');
  expect(screen.getByText('版本 v1.2.4')).toBeOnTheScreen();
  fireEvent.press(button('关闭'));
  await settle();
  expect(screen.queryByText('发现新版本')).toBeNull();
});

test('a forced version cannot be put off', async () => {
  await offer('v1.2.4', 1);
  expect(screen.getByText('发现新版本')).toBeOnTheScreen();
  expect(screen.queryByRole('button', {name: '关闭'})).toBeNull();
});

test.each(['v1.2.3', undefined, null, 124])('the version %p is not offered', async version => {
  await offer(version, 1);
  expect(screen.queryByText('发现新版本')).toBeNull();
});

test('only a package that has arrived is installed; a failed download can be tried again', async () => {
  await offer('v1.2.4');
  download.mockRejectedValueOnce(new Error('cut off'));
  jest.spyOn(console, 'warn').mockImplementation();
  await act(async () => fireEvent.press(button('立即升级')));
  expect(packages.install).not.toHaveBeenCalled();

  download.mockImplementation(async ({onProgress}) => {
    onProgress?.(0.4);
    return 'file:///new.apk';
  });
  await act(async () => fireEvent.press(button('下载失败')));
  expect(download).toHaveBeenLastCalledWith(
    expect.objectContaining({address: 'https://app.example/new.apk', fileName: 'velmora-v1.2.4.apk'}),
  );
  expect(packages.install).toHaveBeenCalledWith('file:///new.apk');
  expect(button('下载完成')).toBeOnTheScreen();
});

test('a development build asks for no version', async () => {
  jest.replaceProperty(settings, 'IS_DEV', true);
  await offer('v1.2.4');
  expect(findNew).not.toHaveBeenCalled();
});
