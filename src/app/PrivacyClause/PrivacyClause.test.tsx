import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {installedApp} from '@/platform/installedApp';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import PrivacyClause from '.';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({})}));

test('who leaves the app and comes back to the page finds its first words again', async () => {
  const exit = jest.spyOn(installedApp, 'exit').mockImplementation();
  render(
    <StoreProvider store={new RootStore()}>
      <PrivacyClause />
    </StoreProvider>,
  );
  fireEvent.press(screen.getByText('不同意'));
  fireEvent.press(screen.getByText('退出应用'));
  await waitFor(() => expect(exit).toHaveBeenCalled());
  expect(await screen.findByText('隐私协议')).toBeOnTheScreen();
});
