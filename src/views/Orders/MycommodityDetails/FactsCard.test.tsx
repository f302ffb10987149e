import {fireEvent, render, screen} from '@testing-library/react-native';
import type {BuyerOrder} from '@/api/types/order';
import {FactsCard} from './FactsCard';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: jest.fn()})}));

const PAID = {payTimes: 1, payChannelName: '微信支付', payTime: '2026-03-02 10:20:00'};

test.each<[string, Partial<BuyerOrder>, string[]]>([
  ['to be paid', {payTimes: 1}, []],
  ['to be paid in stages', {payTimes: 2}, ['支付次数', '支付信息']],
  ['paid, but not sent yet', PAID, ['微信支付', '2026-03-02']],
])('an order that is %s can be unfolded only where it has more to tell', (_, order, more) => {
  render(<FactsCard order={order as BuyerOrder} onDeliveryTime={jest.fn()} onInvoice={jest.fn()} />);
  const toggle = screen.queryByText('查看更多');
  expect(Boolean(toggle)).toBe(more.length > 0);
  if (toggle) fireEvent.press(toggle);
  for (const text of more) screen.getByText(text);
});
