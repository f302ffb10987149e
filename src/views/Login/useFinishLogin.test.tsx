import {createNavigationContainerRef, NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, waitFor} from '@testing-library/react-native';
import {reaction, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import type {Redirect} from '@/services/navigation';
import {getAsyncStorage, removeAsyncStorage, TOKEN, USER_INFO} from '@/services/storage';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';
import {useFinishLogin} from './useFinishLogin';

const mockBind = jest.fn();
jest.mock('@/services/usePushTag', () => ({usePushTag: () => ({setTagByPushId: mockBind})}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => {})}));

const user = {
  token: 'new-token',
  userId: 1,
  memberId: 2,
  memberRoleId: 3,
  name: '林夏',
  roles: [{roleId: 3, roleName: '采购商'}],
} as LoginResult;
const twoRoles = [...user.roles, {roleId: 4, roleName: '供应商'}];
const mall = {id: 1, shopId: 1, shopName: '企业商城', shopType: 1, property: 1, self: 0, siteId: 1};

const Stack = createNativeStackNavigator();
const pages = ['BottomNavigation', 'Form', 'Activity', 'Login', 'Role', 'JoinCode'];

let finish: ReturnType<typeof useFinishLogin>;
const EmptyPage = () => null;
function LoginPage({route}: {route: {params?: {redirect?: Redirect}}}) {
  finish = useFinishLogin(route.params?.redirect);
  return null;
}

/** A stack of pages whose last one is in the middle of a login. */
async function open(names: string[], redirect?: Redirect, shopAndSite: ShopAndSiteRecord | null = mall) {
  const store = new RootStore();
  await store.userStore.isRestored;
  runInAction(() => {
    store.userStore.shopAndSite = shopAndSite;
  });
  const navigation = createNavigationContainerRef();
  const beneath = names.slice(0, -1).map(name => ({name}));
  const login = {name: names.at(-1)!, params: {redirect}};
  render(
    <StoreProvider store={store}>
      <NavigationContainer ref={navigation} initialState={{routes: [...beneath, login]}}>
        <Stack.Navigator>
          {pages.map(name => (
            <Stack.Screen key={name} name={name} component={name === login.name ? LoginPage : EmptyPage} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  const stack = () =>
    navigation.getRootState()!.routes.map(({name, params}) => (params ? [name, params] : name));
  return {store, stack, navigation};
}

beforeEach(async () => {
  mockBind.mockReset().mockResolvedValue(undefined);
  await removeAsyncStorage(USER_INFO);
});

test('the new token is stored before the pages beneath learn of the user', async () => {
  const {store} = await open(['Form', 'Login']);
  let tokenAtChange: Promise<unknown> | undefined;
  reaction(
    () => store.userStore.userInfo,
    () => {
      tokenAtChange = getAsyncStorage(TOKEN);
    },
  );
  await act(() => finish.finishLogin(user));
  expect(await tokenAtChange).toBe('new-token');
  expect(mockBind).toHaveBeenCalledWith({roleId: 3, memberId: 2, userId: 1});
});

test('a push service that fails stops no login', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockBind.mockRejectedValue(new Error('no connection'));
  const {stack} = await open(['BottomNavigation', 'Form', 'Login']);
  await act(() => finish.finishLogin(user));
  expect(stack()).toEqual(['BottomNavigation', 'Form']);
});

test('who has left the login before it succeeded stays where he is', async () => {
  const {store, stack, navigation} = await open(['BottomNavigation', 'Login'], {name: 'Activity'});
  act(() => navigation.goBack());
  await act(() => finish.finishLogin(user));
  expect(store.userStore.userInfo).toEqual(user);
  expect(stack()).toEqual(['BottomNavigation']);
});

test('a login that is accepted beneath another page is gone from there', async () => {
  const {stack, navigation} = await open(['BottomNavigation', 'Login']);
  act(() => navigation.dispatch(StackActions.push('Activity')));
  await act(() => finish.finishLogin(user));
  expect(stack()).toEqual(['BottomNavigation', 'Activity']);
});

test.each([
  ['goes on with his pages', user, 'Form', ['BottomNavigation', 'Form', 'Activity']],
  ['finds none of them when he is somebody else', {...user, userId: 8}, 'Form', ['BottomNavigation']],
  [
    'finds those that he has opened himself',
    {...user, userId: 8},
    'JoinCode',
    ['BottomNavigation', 'Form', 'Activity'],
  ],
])('who logs in after a login has run out %s', async (_, next, left, after) => {
  const {store, stack, navigation} = await open(['BottomNavigation', 'Form', 'Login'], {name: 'Activity'});
  const openPages = navigation.getRootState()!.routes.flatMap(({name, key}) => (name === left ? key : []));
  await act(async () => {
    await store.userStore.setUserInfo(user);
    await store.userStore.removeUserInfo({hasRunOut: true, openPages});
    await finish.finishLogin(next);
  });
  expect(stack()).toEqual(after);
});

test('a user of several roles chooses one first, and the page that asked travels along', async () => {
  const redirect = {name: 'Activity', params: {id: 7}};
  const {stack} = await open(['Form', 'Login'], redirect);
  await act(() => finish.finishLogin({...user, roles: twoRoles}));
  expect(stack()).toEqual(['Form', ['Role', {roles: twoRoles, redirect}]]);
});

test.each([
  [
    'the page that asked',
    ['BottomNavigation', 'Role'],
    {name: 'Activity'},
    mall,
    ['BottomNavigation', 'Activity'],
  ],
  [
    'the main tabs',
    ['BottomNavigation', 'Form', 'Role'],
    undefined,
    mall,
    ['BottomNavigation', 'Form', 'BottomNavigation'],
  ],
  ['the main tabs only once', ['BottomNavigation', 'Role'], undefined, mall, ['BottomNavigation']],
  ['the main tabs without a mall', ['Form', 'Role'], {name: 'Activity'}, null, ['Form', 'BottomNavigation']],
])('a role choice leads to %s', async (_, names, redirect, shopAndSite, after) => {
  const {stack} = await open(names, redirect, shopAndSite);
  await act(() => finish.finishRoleChoice(user));
  expect(stack()).toEqual(after);
});

describe('in a channel mall', () => {
  const channelMall = {...mall, shopId: 5, shopType: 3, property: 2};
  const findChannels = jest.spyOn(PublicApi, 'getTemplateMobileMemberChannelMobileFindUpperChannel');
  const channel = {memberId: 9, memberName: '禾木渠道', logo: '', roleId: 8};

  test('the member buys through his first channel', async () => {
    findChannels.mockResolvedValue({code: 1000, message: '', data: [channel, {...channel, memberId: 10}]});
    const {store, stack} = await open(['BottomNavigation', 'Login'], undefined, channelMall);
    await act(() => finish.finishLogin(user));
    expect(store.userStore.currentMemberSuperChannel).toEqual({...channel, id: 5, shopId: 5, inviteCode: ''});
    expect(stack()).toEqual(['BottomNavigation']);
  });

  test('a member without a channel is asked to join one of this very mall', async () => {
    findChannels.mockResolvedValue({code: 1000, message: '', data: []});
    const {stack} = await open(['BottomNavigation', 'Login'], undefined, channelMall);
    await act(() => finish.finishLogin(user));
    await waitFor(() => expect(stack()).toEqual(['BottomNavigation', ['JoinCode', {siteInfo: channelMall}]]));
  });
});
