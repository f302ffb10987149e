import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {useResetRoute} from './useResetRoute';

const Stack = createNativeStackNavigator();
const PAGES = ['Home', 'Goods', 'ConfirmOrder', 'PayOrder', 'SubmitSuccess'];

let reset: ReturnType<typeof useResetRoute>['resetRoute'] = () => {};
function Page() {
  reset = useResetRoute().resetRoute;
  return null;
}

test('a payment leaves the stack, the pages beneath stay, and its result lies on top', () => {
  const container = createNavigationContainerRef();
  const routes = PAGES.slice(0, 4).map(name => ({name, key: name}));
  render(
    <NavigationContainer ref={container} initialState={{routes, index: 3}}>
      <Stack.Navigator>
        {PAGES.map(name => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => reset(['ConfirmOrder', 'PayOrder'], [{name: 'SubmitSuccess', params: {orderId: 1}}]));
  const {routes: left, index} = container.getRootState()!;
  expect(left.map(({key, name}) => (key === name ? `${name}, as it was` : name))).toEqual([
    'Home, as it was',
    'Goods, as it was',
    'SubmitSuccess',
  ]);
  expect(index).toBe(2);
});
