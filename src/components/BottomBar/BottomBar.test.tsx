import {fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {BottomBar} from '.';

test('what is offered stands above the phone’s bar, and only what is ready takes a press', () => {
  const pressed = jest.fn();
  const button = (label: string) => ({label, onPress: () => pressed(label)});
  render(
    <SafeAreaInsetsContext value={{top: 40, bottom: 34, left: 0, right: 0}}>
      <BottomBar
        buttons={[
          button('取消'),
          false,
          {...button('保存'), disabled: true},
          {...button('提交'), loading: true},
        ]}
      />
    </SafeAreaInsetsContext>,
  );
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(pressed.mock.calls).toEqual([['取消']]);
  expect(screen.getAllByRole('button')).toHaveLength(3);
  expect(JSON.stringify(screen.toJSON())).toContain('"height":34');
});
