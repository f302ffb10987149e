import {render, screen} from '@testing-library/react-native';
import {DealCard} from './DealCard';

test('a deal tells what was ordered, how long ago and how much; the first one is marked', () => {
  const deal = {
    id: 1,
    imgUrl: '',
    name: '安全帽',
    category: '劳保',
    placingTime: Date.now() - 3 * 60_000,
    orderSum: 120,
    unit: '顶',
  };
  const {rerender} = render(<DealCard isLatest deal={deal} />);
  for (const text of ['最新', '安全帽', '劳保', '3分钟前', '120顶'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  rerender(<DealCard isLatest={false} deal={deal} />);
  expect(screen.queryByText('最新')).toBeNull();
});
