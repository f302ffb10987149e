import {fireEvent, render, screen} from '@testing-library/react-native';
import {type DateOption, FilterModal, getDays, subtractDate} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));

test.each([
  [new Date(2023, 2, 31), 'month', new Date(2023, 2, 3)],
  [new Date(2024, 1, 29), 'year', new Date(2023, 2, 1)],
  [new Date(2024, 2, 1), 'days', new Date(2024, 1, 29)],
])('%s less one of "%s" is %s', (date, unit, earlier) =>
  expect(subtractDate(date, 1, unit)).toEqual(earlier),
);

test.each([
  [new Date(2024, 2, 1), 61],
  [new Date(2023, 2, 1), 60],
  [new Date(2023, 0, 1), 1],
])('%s is day %d of its year', (date, day) => expect(getDays(date)).toBe(day));

const status = [
  {name: '待审核', status: 1},
  {name: '已完成', status: 2},
];
const tap = (name: string) => fireEvent.press(screen.getByText(name));

describe('the filters of a worklist', () => {
  afterEach(() => jest.useRealTimers());

  test('confirm what was chosen, with a period that ends at the tap', () => {
    jest.useFakeTimers({now: new Date(2024, 5, 15, 9)});
    const confirm = jest.fn();
    render(<FilterModal.Status visible outerStatus={status} innerStatus={[]} onConfirm={confirm} />);
    tap('确定');
    jest.setSystemTime(new Date(2024, 5, 15, 17));
    tap('1个月内');
    tap('已完成');
    tap('确定');
    tap('重置');
    tap('确定');
    expect(confirm.mock.calls).toEqual([
      [0, 0, []],
      [2, 0, [new Date(2024, 4, 15, 17), new Date(2024, 5, 15, 17)]],
      [0, 0, []],
    ]);
  });

  test('a reset tells the page in order, and a field that the page holds stays its own', () => {
    const told: unknown[] = [];
    const tell = (field: string) => (value?: number | DateOption) => told.push([field, value]);
    render(
      <FilterModal.Status
        visible
        outerStatus={status}
        innerStatus={[]}
        outerStatusValue={1}
        onReset={() => told.push('reset')}
        onOuterStatusChange={tell('outer')}
        onInnerStatusChange={tell('inner')}
        onDateGroupChange={tell('date')}
      />,
    );
    tap('重置');
    expect(told).toEqual(['reset', ['outer', 0], ['inner', 0], ['date', undefined]]);
    expect(screen.getByRole('radio', {name: '待审核'})).toBeChecked();
  });
});

test('a shortcut opens another list, and leaves the present one alone', () => {
  const onClose = jest.fn();
  render(
    <FilterModal.Shortcut
      visible
      onClose={onClose}
      current="WaitAddedOrder"
      dataSource={[
        {name: 'components.copy.text', path: 'WaitAddedOrder'},
        {name: 'common.tishi', path: 'WaitAuditOrderOne'},
      ]}
    />,
  );
  tap('复制');
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(onClose).not.toHaveBeenCalled();
  tap('提示');
  expect(mockNavigate).toHaveBeenCalledWith('WaitAuditOrderOne');
  expect(onClose).toHaveBeenCalled();
});
