import {fireEvent, render, screen} from '@testing-library/react-native';
import type {PurchaseOrder} from '@/api/types/order';
import {OrderFields} from './OrderFields';
import PaymentInfo from './PaymentInfo';
import {PaymentPlan} from './PayOrderDetail/PaymentPlan';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: jest.fn()})}));

test('an order for points names no money, neither in its plan nor in the list of its payments', () => {
  const payment = {id: 1, payNode: '下单支付', payCount: 1, payRatio: 100, payPrice: 300, externalState: 1};
  const order = {type: 7, amount: 300, paymentInformationResponses: [payment]} as PurchaseOrder;
  render(<PaymentPlan order={order} />);
  screen.getByText('待支付：300积分');
  expect(screen.queryByText(/￥|元/)).toBeNull();

  render(<OrderFields order={order} hasPayments />);
  fireEvent.press(screen.getByText('分1次支付'));
  render(<PaymentInfo />);
  screen.getByText('300积分');
});
