/*
 * Checks that the dialog blocks a second press while the page's promise is open and accepts
 * presses again once it is rejected.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ConfirmContext, ContextConfirmModal} from '.';

test("the right button waits for the page's action and takes one press, also after a refusal", async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Takes the reject function of the latest promise, so the test decides when the action fails.
  let refuse = (_reason: Error) => {};
  const setConfirm = jest.fn(
    () =>
      new Promise((_resolve, reject) => {
        refuse = reject;
      }),
  );
  render(
    <ConfirmContext value={{toggle: true, setConfirm}}>
      <ContextConfirmModal title="是否删除" />
    </ConfirmContext>,
  );
  const press = () => fireEvent.press(screen.getByRole('button', {name: /确认/}));
  press();
  press();
  expect(setConfirm).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', {name: /确认/, busy: true})).toBeOnTheScreen();
  // The async `act` lets the rejection and the state change after it settle; without it the next
  // press could still meet a busy button.
  await act(async () => refuse(new Error('no answer')));
  press();
  expect(setConfirm).toHaveBeenCalledTimes(2);
});
