import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {ModalWindow} from '@/components/ModalWindow';
import {AboveBottomBar} from '.';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 24, left: 0, right: 0, bottom: 48},
};
const Covered = ({testID}: {testID: string}) => <Text testID={testID}>{useSafeAreaInsets().bottom}</Text>;

test('a page has its room above the phone’s bar once, and a window over it reaches to the edge again', () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AboveBottomBar>
        <Covered testID="page" />
        <ModalWindow visible>
          <Covered testID="window" />
          <AboveBottomBar>
            <Covered testID="panel" />
          </AboveBottomBar>
        </ModalWindow>
      </AboveBottomBar>
    </SafeAreaProvider>,
  );
  expect(screen.getByTestId('page')).toHaveTextContent('0');
  expect(screen.getByTestId('window')).toHaveTextContent('48');
  expect(screen.getByTestId('panel')).toHaveTextContent('0');
});
