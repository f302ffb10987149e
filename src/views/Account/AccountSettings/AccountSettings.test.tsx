import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {rootStore} from '@/stores';
import AccountSettings from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({
  usePageNavigation: () => ({navigate: mockNavigate, isFocused: () => true, canGoBack: () => true}),
  useAnywhereNavigation: () => ({}),
}));
jest.mock('@/services/usePushTag', () => ({usePushTag: () => ({})}));
jest.mock('@/platform/installedApp', () => ({installedApp: {version: () => '1.2.3'}}));

const reply = <Data,>(data: Data) => ({code: 1000, message: '', data});
const notices = [
  {title: '用户协议', content: '1'},
  {title: '隐私政策', content: '2'},
  {title: '隐私政策', content: '3'},
];

async function open(userType: number, version: string) {
  jest.spyOn(PublicApi, 'getManageContentNoticeFindAllByColumnType').mockResolvedValue(reply(notices));
  jest
    .spyOn(PublicApi, 'getManageMobileAppVersionFindNew')
    .mockResolvedValue(reply({id: 12, version, type: 0, installPack: ''}));
  await rootStore.userStore.setUserInfo({name: '林夏', phone: '13800138000', userType} as LoginResult);
  const metrics = {
    frame: {x: 0, y: 0, width: 390, height: 844},
    insets: {top: 0, left: 0, right: 0, bottom: 0},
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AccountSettings />
    </SafeAreaProvider>,
  );
  await act(async () => {});
}

test.each([
  [1, 'MemberInfo'],
  [2, 'Userinfo'],
])('the card of a user of type %d opens %s', async (userType, code) => {
  await open(userType, 'v1.2.3');
  fireEvent.press(screen.getByRole('button', {name: /林夏/}));
  expect(mockNavigate).toHaveBeenLastCalledWith(code);
});

test('the privacy notice is found by its title; of two the later one', async () => {
  await open(1, 'v1.2.3');
  fireEvent.press(screen.getByRole('button', {name: '隐私政策'}));
  expect(mockNavigate).toHaveBeenLastCalledWith('WebViewInfo', {url: '', contents: notices[2]});
});

test.each([
  ['v1.2.4', 1],
  ['v1.2.3', 0],
])('with %s as the newest version the row has %d marks, and opens its notes', async (version, marks) => {
  await open(1, version);
  expect(screen.queryAllByText('有新版本')).toHaveLength(marks);
  fireEvent.press(screen.getByRole('button', {name: /1\.2\.3/}));
  expect(mockNavigate).toHaveBeenLastCalledWith('VersionUpdateInfo', {id: 12});
});
