import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text, TextInput} from 'react-native';
import {ScrollTabs} from '.';

const pane = (name: string) => (
  <ScrollTabs.TabPane key={name} tab={name}>
    <TextInput placeholder={name} />
  </ScrollTabs.TabPane>
);
const tab = (name: string) => screen.getByRole('tab', {name});
const shown = () => screen.queryAllByPlaceholderText(/./).map(({props}) => props.placeholder);

test('a tap shows its pane and tells its key; the active tab tells nothing', () => {
  const onChange = jest.fn();
  render(
    <ScrollTabs onChange={onChange}>
      {null}
      {['全部', '待付款'].map(pane)}
    </ScrollTabs>,
  );
  expect(shown()).toEqual(['全部']);
  const field = screen.getByPlaceholderText('全部');
  fireEvent.press(tab('全部'));
  fireEvent.press(tab('待付款'));
  expect(onChange.mock.calls).toEqual([['待付款']]);
  expect(shown()).toEqual(['待付款']);
  fireEvent.press(tab('全部'));
  expect(screen.getByPlaceholderText('全部')).toBe(field);
});

test('the page chooses by activeKey; a key of no tab shows no pane', () => {
  const tabs = (activeKey: string) => (
    <ScrollTabs activeKey={activeKey}>{['全部', '待付款'].map(pane)}</ScrollTabs>
  );
  render(tabs('待付款'));
  expect(shown()).toEqual(['待付款']);
  screen.rerender(tabs('全部'));
  expect(shown()).toEqual(['全部']);
  screen.rerender(tabs('没有'));
  expect(shown()).toEqual([]);
});

test('tabs without contents are a bar alone and leave the page to the list below', () => {
  const strip = (content?: string) => (
    <ScrollTabs>
      <ScrollTabs.TabPane key="1" tab="第一批">
        {content && <Text>{content}</Text>}
      </ScrollTabs.TabPane>
    </ScrollTabs>
  );
  render(strip());
  expect(screen.root).not.toHaveStyle({flexGrow: 1});
  screen.rerender(strip('商品'));
  expect(screen.root).toHaveStyle({flexGrow: 1});
});
