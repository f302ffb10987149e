/*
 * Mounts the header in a real three-page native stack and checks how its back control moves
 * through it. `open` leaves the buyer on the third page, and `current` reads the route from the
 * shared `navigationRef`, so a test can tell one step back from two or none.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Icons} from '@/components/kit';
import {navigationRef} from '@/services/navigation';
import {Header, type HeaderProps} from '.';

const Stack = createNativeStackNavigator();

/** Three pages, each with the header; the buyer is on the third. */
function open(props: HeaderProps) {
  // The given props come after `title`, so a case may replace the title as well.
  const page = (name: string) => () => <Header title={name} {...props} />;
  const [First, Second, Third] = ['first', 'second', 'third'].map(page);
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second" component={Second} />
        <Stack.Screen name="third" component={Third} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate('second' as never));
  act(() => navigationRef.navigate('third' as never));
}
const current = () => navigationRef.getCurrentRoute()?.name;

test('two quick taps go back one page', () => {
  open({});
  const arrow = screen.getByRole('button', {name: '返回'});
  // The outer `act` holds back drawing until both presses are done, so the second meets the same
  // handler and only its focus check can stop it. Without that check the route would be `first`.
  act(() => {
    fireEvent.press(arrow);
    fireEvent.press(arrow);
  });
  expect(current()).toBe('second');
});

test('a back element with a handler of its own runs only that', () => {
  const onPress = jest.fn();
  open({back: <Icons name="close" accessibilityLabel="放弃" onPress={onPress} />});
  fireEvent.press(screen.getByRole('button', {name: '放弃'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(current()).toBe('third');
});

test.each<[string, HeaderProps]>([
  ['hasLeft false', {hasLeft: false}],
  ['no back element', {back: null}],
])('with %s there is no way back', (_name, props) => {
  open(props);
  expect(screen.queryByRole('button')).toBeNull();
});
