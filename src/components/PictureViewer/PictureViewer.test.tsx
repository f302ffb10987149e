import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Dimensions} from 'react-native';
import {State} from 'react-native-gesture-handler';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';
import {PictureViewer} from '.';

const pictures = ['a', 'b', 'c'].map(name => `https://pictures.test/${name}.png`);

test('begins with the picture that was tapped, and counts on while the user leafs', () => {
  render(<PictureViewer visible pictures={pictures} startIndex={1} onClose={() => {}} />);
  expect(screen.getByText('2 / 3')).toBeOnTheScreen();
  const {width, height} = Dimensions.get('window');
  fireEvent.scroll(screen.getAllByTestId('picture')[0], {
    nativeEvent: {
      contentOffset: {x: 2 * width, y: 0},
      contentSize: {width: 3 * width, height},
      layoutMeasurement: {width, height},
    },
  });
  expect(screen.getByText('3 / 3')).toBeOnTheScreen();
});

test('one tap closes it', () => {
  const onClose = jest.fn();
  render(<PictureViewer visible pictures={pictures.slice(0, 1)} onClose={onClose} />);
  act(() => fireGestureHandler(getByGestureTestId('tap'), [{state: State.ACTIVE}, {state: State.END}]));
  expect(onClose).toHaveBeenCalledTimes(1);
});
