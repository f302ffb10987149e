import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {CodeInput} from '.';

const field = () => screen.getByLabelText('请输入验证码');

test('the code is reported when it is full, and can be cleared', () => {
  const finish = jest.fn();
  render(<CodeInput maxLength={5} onFinish={finish} />);
  fireEvent.changeText(field(), '1234');
  expect(finish).not.toHaveBeenCalled();
  fireEvent.changeText(field(), '12345');
  expect(finish).toHaveBeenCalledWith('12345', expect.any(Function));
  act(() => finish.mock.calls[0][1]());
  expect(field()).toHaveProp('value', '');
});

test.each([
  ['a letter', '12a', false],
  ['a digit too many', '1234567', false],
  ['a deletion while disabled', '', true],
])('%s changes nothing', (_what, typed, disabled) => {
  const {rerender} = render(<CodeInput />);
  fireEvent.changeText(field(), '12');
  rerender(<CodeInput disabled={disabled} />);
  act(() => field().props.onChangeText(typed));
  expect(field()).toHaveProp('value', '12');
});
