import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {Modal, Text} from 'react-native';
import {navigationRef} from '@/services/navigation';
import {Overlay} from '.';

const Stack = createNativeStackNavigator();
const Home = ({route}: {route: {params?: {staysAbove: boolean}}}) => (
  <Overlay useModal visible duration={0} {...route.params}>
    <Text>红包</Text>
  </Overlay>
);
const Form = () => null;
const isOpen = () => screen.UNSAFE_queryByType(Modal)?.props.visible;
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

test.each([
  ['the window of a page waits while another page covers it', false],
  ['one that must be answered first stays above', true],
])('%s', async (_, staysAbove) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home as never} initialParams={{staysAbove}} />
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(isOpen()).toBe(true);
  act(() => navigationRef.navigate('Form' as never));
  await settle();
  expect(isOpen()).toBe(staysAbove);
  act(() => navigationRef.goBack());
  expect(isOpen()).toBe(true);
});
