import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {FlatTabs} from '.';

const tabs = (onChange: (key: unknown) => void) => (
  <FlatTabs onChange={onChange}>
    <FlatTabs.Item title="商品" activeKey={1}>
      <Text>goods</Text>
    </FlatTabs.Item>
    <FlatTabs.Item title="评价" activeKey={0}>
      <Text>reviews</Text>
    </FlatTabs.Item>
    <FlatTabs.Item activeKey={2}>
      <Text>untitled</Text>
    </FlatTabs.Item>
  </FlatTabs>
);

test('the first tab shows at first, and a chosen one stays when the page is drawn again', () => {
  const change = jest.fn();
  const {rerender} = render(tabs(change));
  expect(screen.getByText('goods')).toBeVisible();
  expect(screen.queryByText('untitled')).toBeNull();

  fireEvent.press(screen.getByRole('tab', {name: '评价'}));
  rerender(tabs(change));
  expect(screen.getByText('reviews')).toBeVisible();
  expect(screen.queryByText('goods')).toBeNull();

  fireEvent.press(screen.getByRole('tab', {name: '评价'}));
  expect(change.mock.calls).toEqual([[0], [0]]);
});
