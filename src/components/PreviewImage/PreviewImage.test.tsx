import {fireEvent, render, screen} from '@testing-library/react-native';
import {PreviewImage} from '.';

const SOURCE = 'https://pictures.test/1.png';
const picture = () => screen.queryByRole('button', {name: '查看大图'});
const close = () => screen.queryByRole('button', {name: '关闭'});

test('canPreview alone opens the picture in the full screen', () => {
  const onPress = jest.fn();
  render(<PreviewImage source={SOURCE} canPreview onPress={onPress} />);
  expect(close()).toBeNull();
  fireEvent.press(picture()!);
  fireEvent.press(close()!);
  expect(close()).toBeNull();
  expect(onPress).not.toHaveBeenCalled();
});

test('without canPreview a tap is told', () => {
  const onPress = jest.fn();
  render(<PreviewImage source={SOURCE} onPress={onPress} />);
  fireEvent.press(picture()!);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each(['', null, undefined])('a picture without an address (%j) takes no tap', source => {
  render(<PreviewImage source={source} canPreview />);
  expect(picture()).toBeNull();
});
