import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Stepper, type StepperProps} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const field = () => screen.getByLabelText('数量');
const button = (name: '减少' | '增加') => screen.getByRole('button', {name});
const reported = (onChange: jest.Mock) => {
  act(() => jest.advanceTimersByTime(40));
  return onChange.mock.calls.flat();
};

/** A page that keeps what the stepper reports. */
function Page({value, onChange, ...rest}: StepperProps) {
  const [amount, setAmount] = useState(value);
  const keep = (next: number | string) => {
    onChange?.(next);
    setAmount(next);
  };
  return <Stepper {...rest} value={amount} onChange={keep} />;
}

test.each<[StepperProps, '减少' | '增加', number]>([
  [{value: 1.2, step: 0.1}, '增加', 1.3],
  [{value: 2, min: 1}, '减少', 1],
  [{value: 0, min: 5}, '增加', 5],
])('%j and a tap on %s give %d', (props, name, result) => {
  const onChange = jest.fn();
  render(<Page {...props} onChange={onChange} />);
  fireEvent.press(button(name));
  expect(field().props.value).toBe(String(result));
  expect(reported(onChange)).toEqual([result]);
});

test.each<[StepperProps, boolean, boolean]>([
  [{value: 5, max: 5}, true, false],
  [{value: 1}, false, true],
  [{value: 0, min: -3}, false, true],
  [{value: 4, step: 3, max: 6}, true, false],
  [{value: 3, disabled: true}, false, false],
])('%j can go down: %s, up: %s', (props, down, up) => {
  render(<Stepper {...props} />);
  expect([button('减少'), button('增加')].map(one => !one.props.accessibilityState.disabled)).toEqual([
    down,
    up,
  ]);
});

test('a burst of taps is one report, of the last amount', () => {
  const onChange = jest.fn();
  render(<Page value={1} onChange={onChange} />);
  fireEvent.press(button('增加'));
  fireEvent.press(button('增加'));
  expect(reported(onChange)).toEqual([3]);
});

test.each<[string, number]>([
  ['9', 5],
  ['0', 1],
  ['2.34567', 2.346],
  ['', 3],
])('"%s" typed between 1 and 5 comes to %d', (text, result) => {
  const onBlur = jest.fn();
  render(<Page value={3} min={1} max={5} onBlur={onBlur} />);
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(String(result));
  expect(onBlur).toHaveBeenCalledWith(result);
});

test('text that is no number on its way is refused', () => {
  render(<Page value={3} />);
  for (const text of ['.5', '1.2.']) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe('3');
});

test('a stepper without an owner reports each amount, the 1 after a 0 too', () => {
  const onChange = jest.fn();
  render(<Stepper min={0} onChange={onChange} />);
  fireEvent.press(button('增加'));
  expect(reported(onChange)).toEqual([1]);
});

test('an amount that the owner lowers later shows as he lowered it', () => {
  const {rerender} = render(<Stepper value={3} max={50} onCount={() => {}} />);
  fireEvent.changeText(field(), '8');
  fireEvent(field(), 'blur');
  rerender(<Stepper value={8} max={50} onCount={() => {}} />);
  rerender(<Stepper value={5} max={5} onCount={() => {}} />);
  expect(field().props.value).toBe('5');
});

/** Sends what the stepper has told it so far. */
function Form() {
  const [count, setCount] = useState(3);
  return (
    <>
      <Stepper value={count} min={1} max={5} onCount={setCount} />
      <Text>{`sends ${count}`}</Text>
    </>
  );
}

test('a form that is sent while an amount is being typed has it within its bounds', () => {
  render(<Form />);
  for (const [text, sent] of [
    ['99', 5],
    ['', 3],
    ['0', 1],
    ['4', 4],
  ] as const) {
    fireEvent.changeText(field(), text);
    expect(field().props.value).toBe(text);
    screen.getByText(`sends ${sent}`);
  }
});
