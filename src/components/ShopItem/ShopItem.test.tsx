/*
 * Renders a shop with one goods record for each price kind, then checks the price it shows and the
 * page that a tap on it opens.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ShopItem} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));

test.each([
  [1, '￥35.00', 'StocksSourcingDetail'],
  [2, '在线询价', 'SoleSourcingDetail'],
  [3, '35 积分', 'PointsSourcingDetail'],
])('goods of price kind %d cost "%s" and open their own page', (priceType, price, page) => {
  // There is no price here, so the 35 comes from min, which the tile falls back to.
  const goods = {id: 5001, name: '手冲壶', mainPic: '', min: 35, priceType};
  render(<ShopItem id={2001} memberName="佛山暖屿智能科技" productList={[goods]} />);
  expect(screen.getByText(price)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('手冲壶'));
  expect(mockNavigate).toHaveBeenLastCalledWith(page, expect.objectContaining({commodityId: 5001}));
});
