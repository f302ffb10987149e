import {fireEvent, render, screen} from '@testing-library/react-native';
import {AppButton} from '.';

test.each([
  ['a plain press', {}, 1],
  ['a press while loading', {loading: true}, 0],
  ['a press while disabled', {disabled: true}, 0],
])('%s calls the page %s times', (_what, props, calls) => {
  const press = jest.fn();
  render(
    <AppButton {...props} type="primary" onPress={press}>
      提交
    </AppButton>,
  );
  fireEvent.press(screen.getByRole('button', {name: /提交/}));
  expect(press).toHaveBeenCalledTimes(calls);
});
