import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {afterConsent} from './pages';
import {RootNavigator} from './RootNavigator';

const Start = () => <Text>Start</Text>;

test('the navigator warns of no page', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const start = {name: 'Start', component: Start, layout: () => <Start />};
  render(<RootNavigator pages={[start, ...afterConsent]} />);
  await screen.findByText('Start');
  expect(warn.mock.calls).toEqual([]);
});
