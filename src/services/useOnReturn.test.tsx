import {createNavigationContainerRef, NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {usePagedList} from './usePagedList';
import {useSave} from './useSave';

const Stack = createNativeStackNavigator();
const ask = jest.fn(async () => ({code: 1000, message: '', data: []}));

let reload: () => Promise<void>;

function OrderList() {
  ({reload} = usePagedList(ask, [], {refreshOnReturn: true}));
  return null;
}

let answer: (reply: object) => void;
let save: () => unknown;

function Order() {
  [save] = useSave(() => new Promise<never>(resolve => (answer = resolve as never)));
  return null;
}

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

  // What he has sent from there is done only after his return.
  await act(async () => container.dispatch(StackActions.push('Order')));
  act(() => void save());
  await act(async () => container.dispatch(StackActions.pop()));
  expect(ask).toHaveBeenCalledTimes(4);
  await act(async () => answer({code: 1000, message: ''}));
  expect(ask).toHaveBeenCalledTimes(5);
});
