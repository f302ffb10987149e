import {render, screen} from '@testing-library/react-native';
import {Progress} from '.';

test.each([
  [130, 100],
  [-10, 0],
  [12.5, 12.5],
])('%d per cent reads as it is and fills %d', (percent, filled) => {
  render(<Progress percent={percent} />);
  expect(screen.getByText(`${percent}%`)).toBeOnTheScreen();
  expect(screen.getByRole('progressbar', {value: {now: filled}})).toBeOnTheScreen();
});
