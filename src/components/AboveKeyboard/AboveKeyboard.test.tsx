import {act, render, screen} from '@testing-library/react-native';
import {Keyboard, View} from 'react-native';
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {AboveKeyboard} from '.';

const metrics = {
  frame: {x: 0, y: 0, width: 375, height: 800},
  insets: {top: 24, left: 0, right: 0, bottom: 48},
};

function Content() {
  return <View testID="content" style={{bottom: useSafeAreaInsets().bottom}} />;
}

test('room for what the keyboard covers, in place of the room for the phone’s bar; none when it has gone', () => {
  const listeners: Record<string, (event: unknown) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as never;
    return {remove: () => {}} as never;
  });
  // The frame ends 20 above the screen's lower edge.
  const {measure} = View.prototype as unknown as {measure: jest.Mock};
  measure.mockImplementation(tell => tell(0, 0, 375, 700, 0, 80));

  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AboveKeyboard testID="frame">
        <Content />
      </AboveKeyboard>
    </SafeAreaProvider>,
  );
  act(() => listeners.keyboardDidShow({endCoordinates: {screenY: 500, height: 252}}));
  expect(screen.getByTestId('frame')).toHaveStyle({paddingBottom: 280});
  expect(screen.getByTestId('content')).toHaveStyle({bottom: 0});
  // What Android tells then: the height of the window between its bars.
  act(() => listeners.keyboardDidHide({endCoordinates: {screenY: 728, height: 0}}));
  expect(screen.getByTestId('frame')).not.toHaveStyle({paddingBottom: expect.anything()});
  expect(screen.getByTestId('content')).toHaveStyle({bottom: 48});
});
