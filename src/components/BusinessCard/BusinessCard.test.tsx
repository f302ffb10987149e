import {fireEvent, render, screen} from '@testing-library/react-native';
import {Toast} from '@/components/kit';
import {StoreProvider} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {BusinessCard} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));
beforeEach(() => mockNavigate.mockClear());

const shop = {id: 1, memberId: 2, name: '良品家居'};

function press(shopType: number, status: number) {
  const onClick = jest.fn();
  const store = {userStore: {shopAndSite: {shopType}}} as RootStore;
  render(
    <StoreProvider store={store}>
      <BusinessCard data={{...shop, status}} onClick={onClick} />
    </StoreProvider>,
  );
  fireEvent.press(screen.getByRole('button', {name: /良品家居/}));
  return onClick;
}

test.each([
  ['enterprise', 1, 1],
  ['channel', 3, 2],
  ['channel points', 5, 2],
])('in a %s mall the shop opens by its own id', (_mall, shopType, shopId) => {
  expect(press(shopType, 1)).toHaveBeenCalled();
  expect(mockNavigate).toHaveBeenCalledWith('ShopHome', {shopId});
});

test('a closed shop says so and stays shut', () => {
  const show = jest.spyOn(Toast, 'show').mockReturnValue(0);
  expect(press(1, 0)).not.toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(show).toHaveBeenCalledWith('店铺已关闭');
});
