import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {NetworkRetry} from '.';

test('after a time-out each tap tries again, until the page takes the time-out back', () => {
  const onRetry = jest.fn();
  const page = (isTimeout: boolean) => (
    <NetworkRetry isTimeout={isTimeout} onRetry={onRetry}>
      <Text>活动</Text>
    </NetworkRetry>
  );
  render(page(true));
  expect(screen.queryByText('活动')).toBeNull();
  const retry = screen.getByRole('button', {name: '重试'});
  fireEvent.press(retry);
  fireEvent.press(retry);
  expect(onRetry).toHaveBeenCalledTimes(2);
  screen.rerender(page(false));
  expect(screen.getByText('活动')).toBeOnTheScreen();
});
