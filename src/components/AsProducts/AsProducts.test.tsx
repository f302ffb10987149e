import {render, screen} from '@testing-library/react-native';
import {AsProductsItem} from '.';

test.each([
  [{purchasePrice: 1200, unit: '台'}, 1],
  [{unit: '台'}, 0],
])('goods of a points order with %j name their points %d times', (price, times) => {
  render(<AsProductsItem data={{productName: '加湿器', ...price}} orderType={7} />);
  expect(screen.queryAllByText(/积分|台/)).toHaveLength(times);
});
