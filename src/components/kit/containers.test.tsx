/*
 * Checks the containers that decide what of their content is drawn and where: tabs that keep
 * visited content, a refreshable page around a list, and a sheet with a toast above it. Most tests
 * act through taps or scroll events and then look at both the screen and the handlers. The sheet
 * test needs an owner component, since visibility is held outside the sheet.
 */
import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {useState} from 'react';
import {FlatList, Modal, ScrollView, Text, TextInput} from 'react-native';
import {PullRefreshScroll, Root, Sheets, Tabs, Toast} from '.';

describe('Tabs', () => {
  // The leading null must not count as a tab: the second real tab reports position 1, not 2.
  const items = [
    null,
    <Tabs.TabItem key="0" activeKey="0" title="全部">
      <TextInput placeholder="备注" />
    </Tabs.TabItem>,
    <Tabs.TabItem key="1" activeKey="1" title={<Text>待付款 3</Text>}>
      <Text>两张订单</Text>
    </Tabs.TabItem>,
  ];

  test('a tap shows another content and reports its position; the first keeps what was typed', () => {
    const onChange = jest.fn();
    render(<Tabs onChange={onChange}>{items}</Tabs>);
    // Content that has not been chosen yet is not mounted at all.
    expect(screen.queryByText('两张订单')).toBeNull();
    fireEvent.changeText(screen.getByPlaceholderText('备注'), '急');
    fireEvent.press(screen.getByRole('tab', {name: '待付款 3'}));
    expect(onChange.mock.calls).toEqual([[1]]);
    expect(screen.getByText('两张订单')).toBeVisible();
    // The first content is hidden but still mounted, which is what lets its input keep the text.
    // Hidden elements have to be asked for explicitly.
    expect(screen.getByPlaceholderText('备注', {includeHiddenElements: true})).not.toBeVisible();
  });

  // The index stays 0 because nobody changes it here, so the tap may not move the selection by
  // itself.
  test('a page that holds the position decides', () => {
    render(<Tabs index={0}>{items}</Tabs>);
    fireEvent.press(screen.getByRole('tab', {name: '待付款 3'}));
    expect(screen.getByRole('tab', {name: '全部', selected: true})).toBeOnTheScreen();
    expect(screen.queryByText('两张订单')).toBeNull();
  });
});

describe('PullRefreshScroll', () => {
  const numbers = Array.from({length: 200}, (_, index) => index);
  // A FlatList reads the offset, the content size and the visible size from a scroll event, so all
  // three must be given.
  const scrolled = {
    nativeEvent: {contentOffset: {y: 40}, contentSize: {height: 900}, layoutMeasurement: {height: 700}},
  };

  test('a list inside scrolls by itself, so most of its rows are not drawn', () => {
    const [ofPage, ofList] = [jest.fn(), jest.fn()];
    render(
      <PullRefreshScroll refreshing={false} onScroll={ofPage}>
        <FlatList
          testID="list"
          data={numbers}
          onScroll={ofList}
          renderItem={({item}) => <Text>{`第${item}行`}</Text>}
        />
      </PullRefreshScroll>,
    );
    // The one ScrollView is the list's own. A second one around it would leave the list's height
    // unbounded, and it would then draw far more rows.
    expect(screen.UNSAFE_getAllByType(ScrollView)).toHaveLength(1);
    expect(screen.queryByText('第150行')).toBeNull();
    fireEvent.scroll(screen.getByTestId('list'), scrolled);
    // One event from the list has to reach both handlers; the lookup itself throws if either was
    // not called.
    expect([ofPage, ofList].map(({mock}) => mock.calls[0][0].nativeEvent.contentOffset.y)).toEqual([40, 40]);
  });
});

function SheetPage() {
  const [visible, setVisible] = useState(true);
  return (
    <Root>
      <Sheets visible={visible} toggle={() => setVisible(!visible)}>
        <Text>选择规格</Text>
      </Sheets>
    </Root>
  );
}

test('a tap beside a sheet reports to its owner, and a toast shows above the sheet', () => {
  jest.useFakeTimers();
  render(<SheetPage />);
  act(() => void Toast.show('请选择规格', {duration: 0}));
  // The sheet is a window of its own: only what it holds can stand above it.
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('请选择规格')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', {name: '关闭'}));
  // Gives the sheet time to finish closing under the fake clock. The toast has duration 0, so it
  // has to outlive both the second and the sheet.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('选择规格')).toBeNull();
  expect(screen.getByText('请选择规格')).toBeOnTheScreen();
  jest.useRealTimers();
});
