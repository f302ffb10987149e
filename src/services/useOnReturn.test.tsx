import {createNavigationContainerRef, NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {usePagedList} from './usePagedList';

const Stack = createNativeStackNavigator();
const ask = jest.fn(async () => ({code: 1000, message: '', data: []}));

let reload: () => Promise<void>;

function OrderList() {
  ({reload} = usePagedList(ask, [], {refreshOnReturn: true}));
  return null;
}

const Order = () => null;

test('a list is asked for once at its first show, and once more when the buyer comes back to it', async () => {
  const container = createNavigationContainerRef();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="OrderList" component={OrderList} />
        <Stack.Screen name="Order" component={Order} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => container.dispatch(StackActions.push('Order')));
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => container.dispatch(StackActions.pop()));
  expect(ask).toHaveBeenCalledTimes(2);

  // The page above has changed the order, and told the list.
  await act(async () => container.dispatch(StackActions.push('Order')));
  await act(reload);
  await act(async () => container.dispatch(StackActions.pop()));
  expect(ask).toHaveBeenCalledTimes(3);
});
