import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import Test from '.';

jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => {})}));
jest.mock('@/platform/push', () => ({
  push: {start: () => {}, onConnection: () => () => {}, onNotification: () => () => {}},
}));
jest.mock('expo-crypto', () => ({randomUUID: () => 'one'}));
jest.mock('@/api', () => ({
  PublicApi: {getMemberMenuRegisterType: jest.fn(async () => ({code: 1000, message: '', data: []}))},
  CustomApi: {},
}));

const Stack = createNativeStackNavigator();
const open = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Test" component={Test} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

test('an answer is asked for once and again on demand; a permission holds from the next opening', async () => {
  const {unmount} = open();
  expect(await screen.findByText('success')).toBeOnTheScreen();
  press('改变username');
  expect(screen.getByText('林晓')).toBeOnTheScreen();
  expect(await screen.findByText('over')).toBeOnTheScreen();
  expect(PublicApi.getMemberMenuRegisterType).toHaveBeenCalledTimes(2);

  press('设置权限');
  expect(screen.getByText('没有权限')).toBeOnTheScreen();
  unmount();
  open();
  expect(await screen.findByText('当前有权限')).toBeOnTheScreen();
});
