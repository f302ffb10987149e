import {fireEvent, render, screen} from '@testing-library/react-native';
import type {BuyerOrder} from '@/api/types/order';
import {OrderGoodsSection} from './OrderGoodsSection';

const mockPush = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({push: mockPush})}));

test('a tap anywhere on ordered goods opens their page', () => {
  const goods = {orderProductId: 1, productId: 1057, skuId: 105701, name: '手电钻', spec: '规格:标准装'};
  const order = {orderMode: 3, products: [{...goods, refPrice: '199.00', quantity: '1'}]};
  render(<OrderGoodsSection order={order as unknown as BuyerOrder} />);
  for (const place of ['手电钻', '规格:标准装', 'X1']) {
    fireEvent.press(screen.getByText(place));
    expect(mockPush).toHaveBeenLastCalledWith('StocksSourcingDetail', {commodityId: 1057, skuId: 105701});
  }
  expect(mockPush).toHaveBeenCalledTimes(3);
});
