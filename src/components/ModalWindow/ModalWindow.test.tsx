import {act, render, screen} from '@testing-library/react-native';
import {Modal, Text} from 'react-native';
import {Dialog} from '@/components/Dialog';
import {ModalWindow} from '.';

test('the back key answers the question above a window, and only then closes the window', async () => {
  // A dialog that is still fading must not outlive the tests.
  jest.useFakeTimers();
  const close = jest.fn();
  const onCancel = jest.fn();
  render(
    <ModalWindow onRequestClose={close}>
      <Text>付款</Text>
    </ModalWindow>,
  );
  // Within such a window the phone tells nobody else of its back key.
  const pressBack = () => act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose());

  act(() => void Dialog.info({content: '再发送一次？', onCancel}));
  await pressBack();
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();
  await pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});
