import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Toast} from '@/components/kit';
import {Root} from '@/components/OverlayHost';
import type {StackEntry} from '@/services/useStackReset';
import {Worklist, type WorklistSettings} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));

type Row = {id: number; isNew: boolean};
const ask = jest.fn(async (_current: number, _keyword: string) => ({
  code: 1000,
  message: '',
  data: {data: [{id: 7, isNew: true}], totalCount: 1},
}));
const send = jest.fn();
const opens = ({id}: Row, refresh: () => void): StackEntry => ({
  name: 'WaitAuditOrderOneDetail',
  params: {id, refresh},
});

const LIST: WorklistSettings<Row> = {
  code: 'WaitAuditOrderOne',
  title: 'workbench.WaitAuditOrderOne',
  siblings: [],
  searchHint: 'workbench.xunjiadanhao/',
  ask,
  card: ({id}) => <Text>单据{id}</Text>,
  opens,
  buttons: [
    {label: 'workbench.shenhe', opens},
    {label: 'workbench.xiugai', when: ({isNew}) => !isNew, opens},
    {label: 'workbench.shanchu', question: 'shop.other.del', send},
  ],
};

async function open() {
  render(
    <Root>
      <Worklist list={LIST} />
    </Root>,
  );
  await screen.findByText('单据7');
}
const tap = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', {name})));

beforeEach(() => {
  // A dialog that is still fading must not outlive the tests.
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('the search key asks each time; a page that was opened before loads the list as it is now', async () => {
  await open();
  expect(screen.queryByRole('button', {name: '修改'})).toBeNull();
  await tap('审核');
  const [, {refresh}] = mockNavigate.mock.calls[0];
  await tap('搜索');
  const field = screen.getByLabelText('询价单号/询价单摘要 搜索');
  fireEvent.changeText(field, '钢');
  expect(ask.mock.calls).toEqual([[1, '']]);
  for (let press = 0; press < 2; press++) await act(async () => fireEvent(field, 'submitEditing'));
  fireEvent.changeText(field, '钢材');
  await act(async () => refresh());
  expect(ask.mock.calls).toEqual([
    [1, ''],
    [1, '钢'],
    [1, '钢'],
    [1, '钢'],
  ]);
  expect(screen.getByText('单据7')).toBeOnTheScreen();
});

test('what is sent at once is asked for first; a refusal is told, and the list then shows what has changed', async () => {
  await open();
  const tell = jest.spyOn(Toast, 'show').mockReturnValue(0);
  jest.spyOn(console, 'warn').mockImplementation();
  send.mockResolvedValueOnce({code: 1001, message: '单据已被同事处理'});
  send.mockResolvedValueOnce({code: 1000});
  await tap('删除');
  expect(screen.getByText('删除数据后将不可再恢复，是否删除？')).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
  await tap('确认');
  expect(tell).toHaveBeenCalledWith('单据已被同事处理');
  expect(ask).toHaveBeenCalledTimes(2);
  await tap('确认');
  expect(send).toHaveBeenLastCalledWith({id: 7, isNew: true});
  expect(ask).toHaveBeenCalledTimes(3);
});
