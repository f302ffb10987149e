import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {BackHandler} from 'react-native';
import {useWayBack} from './useWayBack';

const Stack = createNativeStackNavigator();
const EmptyPage = () => null;
function LoginPage() {
  useWayBack();
  return null;
}

/** What listens to the key, the newest last. */
let handlers: (() => boolean | null | undefined)[] = [];
const pressBack = () => act(() => void handlers.findLast(handle => handle()));

beforeEach(() => {
  jest.useFakeTimers();
  handlers = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.push(handler);
    return {
      remove: () => {
        handlers = handlers.filter(other => other !== handler);
      },
    };
  });
});

test('the back key leads to the form beneath, also again and again, but not into a page that asks at once', () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const routes = [{name: 'BottomNavigation'}, {name: 'Form'}, {name: 'Login'}];
  render(
    <NavigationContainer ref={navigation} initialState={{routes}}>
      <Stack.Navigator>
        <Stack.Screen name="BottomNavigation" component={EmptyPage} />
        <Stack.Screen name="Form" component={EmptyPage} />
        <Stack.Screen name="Login" component={LoginPage} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const askAfter = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    act(() => navigation.navigate('Login'));
  };
  const shown = () => navigation.getCurrentRoute()?.name;

  pressBack();
  expect(shown()).toBe('Form');
  askAfter(700);
  pressBack();
  expect(shown()).toBe('Form');
  askAfter(300);
  pressBack();
  expect(shown()).toBe('BottomNavigation');
});
