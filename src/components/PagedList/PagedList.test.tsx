import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {ListTabs} from '@/components/ListTabs';
import {usePagedList} from '@/services/usePagedList';
import {PagedList} from '.';

const SCREEN = {layoutMeasurement: {width: 375, height: 600}};
const layout = (height: number) => ({nativeEvent: {layout: {x: 0, y: 0, width: 375, height}}});

/** The list stands on a phone, its rows being so high, and is scrolled to a place. */
function scrollTo(y: number, height = 1000) {
  const list = screen.getByTestId('list');
  fireEvent(list, 'layout', layout(600));
  fireEvent(list, 'contentSizeChange', 375, height);
  fireEvent.scroll(list, {
    nativeEvent: {...SCREEN, contentSize: {width: 375, height}, contentOffset: {x: 0, y}},
  });
}

test('a next page that fails is asked for once a scroll, and offers another try', async () => {
  const answer = jest.fn();
  answer.mockResolvedValueOnce({code: 1000, data: {data: [{id: 1}, {id: 1}]}});
  answer.mockResolvedValue({code: 4004, message: '系统繁忙'});
  render(
    <PagedList<{id: number}>
      testID="list"
      ask={answer}
      question={[]}
      pageSize={2}
      row={({id}, index) => (
        <Text>
          订单 {id}，第 {index + 1} 行
        </Text>
      )}
    />,
  );
  await act(async () => {});
  expect(screen.getByText('订单 1，第 2 行')).toBeOnTheScreen();
  const reachEnd = () => act(async () => [380, 390, 400].forEach(y => void scrollTo(y)));
  await reachEnd();
  await reachEnd();
  expect(answer.mock.calls).toEqual([[1], [2]]);
  answer.mockResolvedValue({code: 1000, data: {data: [{id: 3}]}});
  await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.getByText('订单 3，第 3 行')).toBeOnTheScreen();
  expect(screen.getByText('没有更多啦~')).toBeOnTheScreen();
});

test('the next page waits until the rows of this one are drawn', async () => {
  const answer = jest.fn(async () => ({
    code: 1000,
    message: '',
    data: {data: Array.from({length: 12}, (_, index) => ({id: index + 1})), totalCount: 24},
  }));
  render(
    <PagedList<{id: number}>
      testID="list"
      ask={answer}
      question={[]}
      pageSize={12}
      row={({id}) => <Text>订单 {id}</Text>}
    />,
  );
  await screen.findByText('订单 10');
  expect(screen.queryByText('订单 12')).toBeNull();
  scrollTo(0, 500);
  expect(answer).toHaveBeenCalledTimes(1);
  await screen.findByText('订单 12');
  await act(async () => scrollTo(0, 600));
  expect(answer).toHaveBeenCalledTimes(2);
});

test.each([
  [{code: 1000, data: []}, '没有订单'],
  [{code: 4004, data: null}, '重试'],
])('%j shows %s', async (reply, text) => {
  render(
    <PagedList ask={async () => ({message: '', ...reply})} question={[]} row={() => null} empty="没有订单" />,
  );
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a list that could not be had asks again when the buyer comes back to its tab', async () => {
  const answer = jest.fn(async () => ({code: 1000, message: '', data: [{id: 1}]}));
  answer.mockRejectedValueOnce(new Error('no answer'));
  const list = <PagedList<{id: number}> ask={answer} question={[]} row={({id}) => <Text>订单 {id}</Text>} />;
  const tabs = [
    {key: 'coupons', title: '优惠券', list},
    {key: 'cards', title: '卡包', list: <Text>没有卡</Text>},
  ];
  render(<ListTabs tabs={tabs} />);
  await screen.findByText('重试');
  fireEvent.press(screen.getByText('卡包'));
  expect(answer).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('优惠券'));
  expect(await screen.findByText('订单 1')).toBeOnTheScreen();
  expect(answer).toHaveBeenCalledTimes(2);
});

const PAGES = [1, 2].map(id => ({data: [{id}], totalCount: 2}));
function SecondOnly() {
  const list = usePagedList<{id: number}>(
    async current => ({code: 1000, message: '', data: PAGES[current - 1]}),
    [],
    {pageSize: 1},
  );
  const rows = list.rows.filter(({id}) => id === 2);
  return <PagedList list={{...list, rows}} row={({id}) => <Text>订单 {id}</Text>} />;
}

test('a page whose rows are all left out is followed by the next one', async () => {
  render(<SecondOnly />);
  expect(await screen.findByText('订单 2')).toBeOnTheScreen();
});
