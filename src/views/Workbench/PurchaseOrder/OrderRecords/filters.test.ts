import {ALL_ORDERS, orderQuery} from './filters';

test('orders are asked for by what was chosen; a finished order has the state 0', () => {
  const page = {current: 2, keyword: ''};
  expect(orderQuery({...page, chosen: ALL_ORDERS})).toEqual({current: 2, pageSize: 10});
  expect(orderQuery({...page, keyword: '钢', chosen: {...ALL_ORDERS, type: 3, inner: 0}})).toEqual({
    ...{current: 2, pageSize: 10, keyword: '钢'},
    ...{type: 3, interiorState: 0},
  });
});
