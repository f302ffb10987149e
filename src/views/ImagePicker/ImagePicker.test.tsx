import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {mediaLibrary} from '@/platform/mediaLibrary';
import type {Given} from '@/services/route';
import ImagePicker from '.';
import type {ImagePickerParams} from './routes';

const mockGoBack = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({goBack: mockGoBack})}));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const photos = ['a', 'b', 'c', 'd'].map(id => ({id, uri: `file:///${id}.jpg`}));

async function open(params: Given<ImagePickerParams['ImagePicker']>, access: 'all' | 'none' = 'all') {
  jest.spyOn(mediaLibrary, 'askAccess').mockResolvedValue(access);
  jest.spyOn(mediaLibrary, 'photos').mockResolvedValue({photos});
  render(<ImagePicker route={{key: 'k', name: 'ImagePicker', params}} />);
  await act(async () => {});
}
const tap = (position: number) =>
  fireEvent.press(screen.getByRole('checkbox', {name: `图片选择 ${position}`}));

test('the photos come in the order of choosing, and no more than asked for', async () => {
  const onSuccess = jest.fn();
  await open({pickerMax: 3, selectedItems: ['d'], onSuccess});
  for (const position of [2, 1, 3]) tap(position);
  expect(screen.getByRole('checkbox', {name: '图片选择 3'})).not.toBeChecked();
  tap(4);
  tap(3);
  fireEvent.press(screen.getByRole('button', {name: '确认'}));
  expect(onSuccess.mock.calls).toEqual([[[photos[1], photos[0], photos[2]]]]);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('without access no photo shows, and the page says what to do', async () => {
  await open({}, 'none');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.getByText('请先打开APP图片权限')).toBeOnTheScreen();
});
