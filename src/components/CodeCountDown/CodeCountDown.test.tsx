import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {CodeCountDown} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a press asks for one code and locks the button for 59 seconds', () => {
  const ask = jest.fn();
  render(<CodeCountDown.Input beforeGetCode={ask} />);
  const button = screen.getByRole('button', {name: '获取验证码'});
  fireEvent.press(button);
  fireEvent.press(button);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', {name: '59秒后重新获取'})).toBeDisabled();

  act(() => jest.advanceTimersByTime(59_000));
  fireEvent.press(screen.getByRole('button', {name: '获取验证码'}));
  expect(ask).toHaveBeenCalledTimes(2);
});

test('the button presses itself when it is told to send', () => {
  const ask = jest.fn();
  const button = (showState: boolean) => (
    <CodeCountDown send showState={showState} beforeGetCode={ask} render={count => `${count}s`} />
  );
  const {rerender} = render(button(false));
  expect(ask).not.toHaveBeenCalled();
  rerender(button(true));
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.getByText('59s')).toBeOnTheScreen();
});
