import {fireEvent, render, screen} from '@testing-library/react-native';
import {ChoiceSheet} from '.';

const ways = [
  {id: 1, name: '支付宝'},
  {id: 4, name: '余额支付', short: '余额不足'},
  {id: 2, name: '微信支付'},
];
const told = jest.fn();
const sheet = (more: {confirmText?: string; visible?: boolean}) => (
  <ChoiceSheet
    visible
    title="支付方式"
    of={ways}
    option={({id, name, short}) => ({value: id, label: name, disabled: Boolean(short), helper: short})}
    value={1}
    onChoose={way => told('choose', way)}
    onClose={() => told('close')}
    {...more}
  />
);
const tap = (name: RegExp) => fireEvent.press(screen.getByRole('radio', {name}));
beforeEach(() => told.mockClear());

test('a tap hands over the very row and closes; what can’t be chosen says why', () => {
  render(sheet({}));
  tap(/余额支付/);
  expect(screen.getByText('余额不足')).toBeOnTheScreen();
  expect(told).not.toHaveBeenCalled();
  tap(/微信/);
  expect(told.mock.calls).toEqual([['choose', ways[2]], ['close']]);
});

test('with a button a tap only marks, and a sheet closed without it forgets the mark', () => {
  render(sheet({confirmText: '确定'}));
  tap(/微信/);
  expect(screen.getByRole('radio', {name: /微信/})).toBeChecked();
  screen.rerender(sheet({confirmText: '确定', visible: false}));
  screen.rerender(sheet({confirmText: '确定'}));
  expect(screen.getByRole('radio', {name: /支付宝/})).toBeChecked();
  expect(told).not.toHaveBeenCalled();
  tap(/微信/);
  fireEvent.press(screen.getByRole('button', {name: '确定'}));
  expect(told.mock.calls).toEqual([['choose', ways[2]], ['close']]);
});
