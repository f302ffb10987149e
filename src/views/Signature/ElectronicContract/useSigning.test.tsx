import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {rootStore} from '@/stores';
import {useSigning} from './useSigning';

const reply = (data: unknown, code = 1000, message = '') => ({code, message, data}) as never;
const Stack = createNativeStackNavigator();
let sign: () => unknown;
let params: Parameters<typeof useSigning>[0];
function ElectronicContract() {
  [sign] = useSigning(params);
  return null;
}
const Page = () => null;

function openContract(mode: 'edit' | 'sign') {
  params = {path: 'https://files/c.pdf', mode, orderId: 7, contractTemplateId: 3};
  const container = createNavigationContainerRef();
  const routes = [{name: 'WaitConfirmElectronicContracts'}, {name: 'ElectronicContract'}];
  render(
    <NavigationContainer ref={container} initialState={{routes, index: 1}}>
      <Stack.Navigator>
        <Stack.Screen name="WaitConfirmElectronicContracts" component={Page} />
        <Stack.Screen name="ElectronicContract" component={ElectronicContract} />
        <Stack.Screen name="PayOrder" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return () => container.getRootState()!.routes.map(({name}) => name);
}

const toast = jest.spyOn(Toast, 'show');
const ask = jest.spyOn(PublicApi, 'getOrderMobileContractSignOrderSettleSignDetail');
const press = () => act(async () => void sign());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  toast.mockReturnValue(0);
  jest
    .spyOn(PublicApi, 'postOrderMobileContractSignSettlementOneStepSign')
    .mockResolvedValue(reply({signatureLogId: 9}));
  ask.mockResolvedValue(reply({state: 2}));
});
afterEach(() => jest.useRealTimers());

test('a contract that takes too long can be signed again; once signed, the order is paid', async () => {
  const stack = openContract('edit');
  await press();
  await pass(27);
  expect(ask).toHaveBeenCalledTimes(10);
  expect(toast).toHaveBeenCalledWith('签署合同失败， 请重新签署');

  ask
    .mockResolvedValueOnce(reply({state: 2}))
    .mockResolvedValueOnce(reply({state: 4, contractUrl: 'signed.pdf'}));
  await press();
  await pass(3);
  expect(stack()).toEqual(['WaitConfirmElectronicContracts', 'PayOrder']);
  expect(rootStore.confirmOrderStore.orderInfo).toMatchObject({
    signatureLogId: 9,
    electronicContractUrl: 'signed.pdf',
  });
});

test('nothing comes of a signature whose page was left', async () => {
  openContract('edit');
  await press();
  screen.unmount();
  await pass(30);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(toast).not.toHaveBeenCalled();
});

test('a contract of the workbench goes back to its list only when the order confirms it', async () => {
  jest
    .spyOn(PublicApi, 'postOrderMobileContractSignProcurementSign')
    .mockResolvedValue(reply(null, 1000, '签署成功'));
  const affirm = jest.spyOn(PublicApi, 'postOrderMobileElectronicContractsAffirm');
  affirm.mockResolvedValueOnce(reply(null, 1001, '订单已取消')).mockResolvedValue(reply(null));
  const stack = openContract('sign');
  await press();
  expect(toast).toHaveBeenLastCalledWith('订单已取消');
  await press();
  expect(stack()).toEqual(['WaitConfirmElectronicContracts']);
  expect(toast).toHaveBeenLastCalledWith('签署成功');
});
