import {renderHook} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import type {ApplyCondition} from '@/api/types/member';
import {Dialog, type DialogProps} from '@/components/Dialog';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {useApplyForMembership} from './useApplyForMembership';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

const info = jest.spyOn(Dialog, 'info').mockReturnValue({destroy: () => undefined} as never);
beforeEach(() => {
  mockNavigate.mockClear();
  info.mockClear();
});

type Place = Parameters<typeof useApplyForMembership>[2];

/** Presses the button; gives the page that opens, or the question that is asked. */
function press(place: Place, condition: Partial<ApplyCondition> | undefined, isLoggedIn = true) {
  const store = new RootStore();
  runInAction(() => {
    store.userStore.userInfo = isLoggedIn ? ({userId: 1} as never) : null;
  });
  const {result} = renderHook(
    () => useApplyForMembership({memberId: '4001', roleId: 4201}, condition as ApplyCondition, place),
    {wrapper: ({children}) => <StoreProvider store={store}>{children}</StoreProvider>},
  );
  result.current();
  return info.mock.calls[0]?.[0] as DialogProps | undefined;
}

const form = (status: number) => ['NewMemberInfoEditShop', {upperMemberId: 4001, upperRoleId: 4201, status}];

test.each<[Place, Partial<ApplyCondition> | undefined, unknown]>([
  ['panel', {status: 0}, form(0)],
  ['panel', {status: '5' as never}, form(5)],
  ['page', {status: 2, disabled: true}, form(2)],
  ['panel', {status: 0, disabled: true}, undefined],
  ['page', undefined, form(0)],
])('the button of the %s opens for %j: %j', (place, condition, opened) => {
  expect(press(place, condition)).toBeUndefined();
  expect(mockNavigate.mock.calls[0]).toEqual(opened);
});

test('an application under review is only told of, a rejected one says why and can be sent again', () => {
  const waiting = press('panel', {status: 1});
  expect(waiting?.content).toMatch('审核中');
  expect(waiting?.onOk).toBeUndefined();

  info.mockClear();
  const rejected = press('panel', {status: 3, msg: '执照不清晰'});
  expect(rejected?.content).toBe('您的账号审核不通过，不通过原因：执照不清晰');
  rejected?.onOk?.(() => undefined);
  expect(mockNavigate.mock.calls).toEqual([form(3)]);
});

test.each([undefined, {status: 1}])(
  'a visitor is led to the login, whatever the standing (%j)',
  condition => {
    const question = press('page', condition, false);
    question?.onOk?.(() => undefined);
    question?.onCancel?.(() => undefined);
    expect(mockNavigate.mock.calls).toEqual([['Login'], ['Register']]);
  },
);
