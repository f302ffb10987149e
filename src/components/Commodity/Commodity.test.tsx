import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Commodity, CommodityList, SimpleCommodity} from '.';

const cup = {id: 7, productId: 70, name: '保温杯', price: 59};

test('a row has a buy button, a tile a sold count, and a footer of the page replaces both', () => {
  const onBuyClick = jest.fn();
  const {rerender} = render(<Commodity {...cup} mode="horizontal" onBuyClick={onBuyClick} />);
  fireEvent.press(screen.getByRole('button', {name: '立即购买'}));
  expect(onBuyClick).toHaveBeenCalledWith({id: 7, productId: 70});
  expect(screen.queryByText(/已售出/)).toBeNull();

  rerender(<Commodity {...cup} mode="vertical" />);
  expect(screen.getByText('已售出 0 件')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();

  for (const footer of [<Text key="own">换购价</Text>, null]) {
    rerender(<Commodity {...cup} mode="horizontal" footer={footer} />);
    expect(screen.queryByText('￥59.00')).toBeNull();
  }
});

test('a list tells which goods were tapped, and where', () => {
  const onClick = jest.fn();
  const {rerender} = render(<CommodityList dataSource={[cup]} onClick={onClick} />);
  fireEvent.press(screen.getByText('保温杯'));
  fireEvent.press(screen.getByText('立即购买'));
  rerender(<CommodityList theme={1} dataSource={[cup]} onClick={onClick} />);
  fireEvent.press(screen.getByText('保温杯'));
  expect(onClick.mock.calls).toEqual([
    [cup, 'container'],
    [cup, 'button'],
    [cup, 'container'],
  ]);
});

test('a small tile hands its goods over', () => {
  const onClick = jest.fn();
  const goods = {productId: 70, skuId: 701, productName: '保温杯', tags: ['赠品']};
  render(<SimpleCommodity {...goods} onClick={onClick} />);
  fireEvent.press(screen.getByText('赠品'));
  expect(onClick).toHaveBeenCalledWith(goods);
});
