/*
 * Checks that a press reaches `onPress` once on a plain button, and not at all while it is loading
 * or disabled.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {AppButton} from '.';

test.each([
  ['a plain press', 1, {}],
  ['a press while loading', 0, {loading: true}],
  ['a press while disabled', 0, {disabled: true}],
])('%s calls the page %s times', (_what, calls, props) => {
  const press = jest.fn();
  render(
    <AppButton {...props} type="primary" onPress={press}>
      提交
    </AppButton>,
  );
  fireEvent.press(screen.getByRole('button', {name: /提交/}));
  expect(press).toHaveBeenCalledTimes(calls);
});
