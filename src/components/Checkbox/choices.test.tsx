/*
 * Tests check boxes, radio buttons and the switch together, since they follow like rules about who
 * holds the state. Each test presses them by role and name, then compares the calls of onChange
 * with what is shown as checked. The two can differ: a control may ask for a change that its owner
 * doesn't make.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable} from 'react-native';
import {Radio, RadioButton} from '@/components/Radio';
import {Switch} from '@/components/Switch';
import {Checkbox} from '.';

const box = (name: string) => screen.getByRole('checkbox', {name});
/**
 * Compares with true itself, so a missing state or 'mixed' counts as off.
 */
const isOn = (element: {props: {accessibilityState?: {checked?: unknown}}}) =>
  element.props.accessibilityState?.checked === true;

/**
 * Two tests share these elements. That is harmless, as the chosen values live in the group around
 * them.
 */
const boxes = ['a', 'b', 'c'].map(value => (
  <Checkbox key={value} value={value}>
    {value}
  </Checkbox>
));

test('a group keeps its values in the order of choosing', () => {
  const onChange = jest.fn();
  render(
    <Checkbox.Group defaultValue={['a', 'b']} onChange={onChange}>
      {boxes}
    </Checkbox.Group>,
  );
  // Pressing c appends it to a and b; pressing a then takes it out by its position, which leaves b
  // and c in their order.
  fireEvent.press(box('c'));
  fireEvent.press(box('a'));
  expect(onChange.mock.calls).toEqual([[['a', 'b', 'c']], [['b', 'c']]]);
  expect(['a', 'b', 'c'].map(name => isOn(box(name)))).toEqual([false, true, true]);
});

test('what an owner holds changes only with the owner', () => {
  const onChange = jest.fn();
  render(
    <>
      <Checkbox.Group value={['a']} onChange={onChange}>
        {boxes}
      </Checkbox.Group>
      <Radio.Group value={1} onChange={onChange}>
        <Radio value={1}>个人</Radio>
        <Radio value={2}>企业</Radio>
      </Radio.Group>
      <Switch checked={false} onChange={onChange} />
    </>,
  );
  fireEvent.press(box('b'));
  fireEvent.press(screen.getByRole('radio', {name: '企业'}));
  fireEvent.press(screen.getByRole('radio', {name: '个人'}));
  fireEvent.press(screen.getByRole('switch'));
  // There are four presses but three calls, because the radio button pressed last already stands
  // for the group's value 1.
  expect(onChange.mock.calls).toEqual([[['a', 'b']], [2], [true]]);
  expect([box('b'), screen.getByRole('radio', {name: '企业'}), screen.getByRole('switch')].map(isOn)).toEqual(
    [false, false, false],
  );
});

// Both boxes get checked={false} and an onChange; only the `value` property tells them apart. The
// one that has it asks for true but stays off until its owner passes a new state.
test('a lone box flips at once, unless it stands for a value that its owner keeps', () => {
  const onChange = jest.fn();
  render(
    <>
      <Checkbox checked={false} onChange={onChange}>
        同意协议
      </Checkbox>
      <Checkbox checked={false} value={7} onChange={onChange}>
        商品
      </Checkbox>
    </>,
  );
  fireEvent.press(box('同意协议'));
  fireEvent.press(box('商品'));
  expect(onChange.mock.calls).toEqual([[true], [true]]);
  expect([box('同意协议'), box('商品')].map(isOn)).toEqual([true, false]);
});

// Without onChange the box passes no press handler on, so the press goes up to the Pressable
// around it.
test('a choice that only shows a state leaves the tap to its row', () => {
  const onPress = jest.fn();
  render(
    <Pressable onPress={onPress}>
      <Checkbox checked={false}>商品</Checkbox>
      <Radio checked>地址</Radio>
    </Pressable>,
  );
  fireEvent.press(box('商品'));
  fireEvent.press(screen.getByRole('radio', {name: '地址', checked: true}));
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(isOn(box('商品'))).toBe(false);
});

test('a disabled group takes no choice', () => {
  const onChange = jest.fn();
  render(
    <Radio.Group defaultValue="outer" disabled onChange={onChange}>
      <RadioButton value="outer">外部</RadioButton>
      <RadioButton value="inner">内部</RadioButton>
    </Radio.Group>,
  );
  // The group starts with 'outer', so this press would be a real change, and only `disabled` can
  // explain the silence.
  fireEvent.press(screen.getByRole('radio', {name: '内部'}));
  expect(onChange).not.toHaveBeenCalled();
});
