import {fireEvent, render, screen} from '@testing-library/react-native';
import {ScrollView, Text} from 'react-native';
import {Pager} from './Pager';

test('a swipe changes the page; slides of its own and reports of a covered pager do not', () => {
  const onChange = jest.fn();
  const pager = (index: number) => (
    <Pager index={index} onChange={onChange}>
      <Text>密码</Text>
      <Text>验证码</Text>
    </Pager>
  );
  render(pager(0));
  const view = screen.UNSAFE_getByType(ScrollView);
  const layout = (width: number) => fireEvent(view, 'layout', {nativeEvent: {layout: {width}}});
  const report = (x: number) => fireEvent.scroll(view, {nativeEvent: {contentOffset: {x, y: 0}}});
  layout(400);

  screen.rerender(pager(1));
  for (const x of [0, 200, 400]) report(x);
  layout(0);
  report(0);
  layout(400);
  report(0);
  expect(onChange).not.toHaveBeenCalled();

  fireEvent(view, 'scrollBeginDrag');
  for (const x of [400, 200, 0]) report(x);
  expect(onChange.mock.calls).toEqual([[0]]);
});
