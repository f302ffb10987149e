import {render, screen} from '@testing-library/react-native';
import PayInfo from './index';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({goBack: jest.fn()})}));

test.each([
  ['of its own', '微信小程序', '微信小程序'],
  ['that is empty', '', '微信'],
])('a payment whose way has a name %s says how it is paid', (_, payWayName, shown) => {
  const payment = {payNode: '首付款', payRatio: 100, payPrice: 100, payWay: 1, channel: 2, payWayName};
  render(<PayInfo route={{key: '', name: 'PayInfo', params: {payInfo: [payment]} as never}} />);
  screen.getByText(shown);
});
