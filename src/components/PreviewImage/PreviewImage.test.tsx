/*
 * Tests when a picture takes a tap, what the tap does, and what stands in its place when it has no
 * address or fails to load.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {PreviewImage} from '.';

const SOURCE = 'https://pictures.test/1.png';
/**
 * Without an accessibilityLabel the tappable picture has this default name; a picture that takes
 * no tap is no button, and gives null.
 */
const picture = () => screen.queryByRole('button', {name: '查看大图'});
const close = () => screen.queryByRole('button', {name: '关闭'});

test('canPreview alone opens the picture in the full screen', () => {
  const onPress = jest.fn();
  render(<PreviewImage source={SOURCE} canPreview onPress={onPress} />);
  expect(close()).toBeNull();
  fireEvent.press(picture()!);
  fireEvent.press(close()!);
  expect(close()).toBeNull();
  // With canPreview the tap belongs to the viewer, even though onPress is given as well.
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

test('a picture that can’t be had gives way to the placeholder, until there is another', () => {
  const {rerender} = render(<PreviewImage source={SOURCE} accessibilityLabel="水壶" />);
  // Searched as text, so the test needn't know in which shape the image holds its source.
  const address = () => JSON.stringify(screen.getByLabelText('水壶').props.source);
  expect(address()).toContain(SOURCE);
  fireEvent(screen.getByLabelText('水壶'), 'error', {nativeEvent: {error: '404'}});
  expect(address()).not.toContain(SOURCE);
  rerender(<PreviewImage source={`${SOURCE}?2`} accessibilityLabel="水壶" />);
  expect(address()).toContain(`${SOURCE}?2`);
});
