import {createNavigationContainerRef, NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {Toast} from '@/components/kit';
import {useSave} from './useSave';

const Stack = createNativeStackNavigator();
const onSaved = jest.fn();
const send = jest.fn();
let save: () => unknown;

const Page = () => null;
function AddressPage() {
  [save] = useSave(send, {success: '保存成功', tell: onSaved, next: 'back', after: 1});
  return null;
}

function openAddress() {
  const container = createNavigationContainerRef();
  const routes = [{name: 'Home'}, {name: 'AddressList'}, {name: 'Address'}];
  render(
    <NavigationContainer ref={container} initialState={{routes, index: 2}}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Page} />
        <Stack.Screen name="AddressList" component={Page} />
        <Stack.Screen name="Address" component={AddressPage} />
        <Stack.Screen name="Goods" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return container;
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const toast = jest.spyOn(Toast, 'show');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  send.mockResolvedValue({code: 1000, message: '', data: 7});
});

test.each([
  ['waits', undefined, ['Home', 'AddressList']],
  ['has gone back himself', StackActions.pop(), ['Home', 'AddressList']],
  ['has opened goods meanwhile', StackActions.push('Goods'), ['Home', 'AddressList', 'Goods']],
])(
  'what is saved is sent and told once; when the buyer %s, only its own page closes',
  async (_, step, left) => {
    const container = openAddress();
    act(() => void save());
    act(() => void save());
    await pass(500);
    act(() => void save());
    expect(send).toHaveBeenCalledTimes(1);
    expect(toast.mock.calls).toEqual([['保存成功']]);
    expect(onSaved.mock.calls).toEqual([[7]]);
    expect(container.getRootState()?.routes).toHaveLength(3);
    if (step) act(() => container.dispatch(step));
    await pass(1000);
    expect(container.getRootState()?.routes.map(({name}) => name)).toEqual(left);
  },
);

test.each([
  ['地址已满', '地址已满'],
  ['', '操作失败，请稍后再试'],
])('a refusal with the message "%s" says %s, and the page stays for another try', async (message, text) => {
  send.mockResolvedValue({code: 4004, message, data: null});
  const container = openAddress();
  act(() => void save());
  await pass(2000);
  act(() => void save());
  await pass(2000);
  expect(toast.mock.calls).toEqual([[text], [text]]);
  expect(onSaved).not.toHaveBeenCalled();
  expect(container.getRootState()?.routes).toHaveLength(3);
});
