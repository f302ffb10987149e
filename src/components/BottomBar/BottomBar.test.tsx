import {fireEvent, render, screen} from '@testing-library/react-native';
import {BottomBar} from '.';

test('what is offered shows, and only what is ready takes a press', () => {
  const pressed = jest.fn();
  const button = (label: string) => ({label, onPress: () => pressed(label)});
  render(
    <BottomBar
      buttons={[
        button('取消'),
        false,
        {...button('保存'), disabled: true},
        {...button('提交'), loading: true},
      ]}
    />,
  );
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(pressed.mock.calls).toEqual([['取消']]);
  expect(screen.getAllByRole('button')).toHaveLength(3);
});
