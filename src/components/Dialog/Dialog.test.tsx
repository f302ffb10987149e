/*
 * Opens dialogs through Dialog.info above a rendered Root and checks which answers close them.
 * show mounts the page first and keeps the handle, a press gives the answer, and settle lets
 * promises and the fade run out before the screen is read.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {BackHandler, Text} from 'react-native';
import {Root} from '@/components/OverlayHost';
import {Dialog, type DialogProps} from '.';

let handle: {destroy(): void};

beforeEach(() => jest.useFakeTimers());
// The dialog goes while the clock is still a fake one: its removal waits on a timer of that clock,
// which would not fire once real timers are back.
afterEach(async () => {
  act(handle.destroy);
  await settle();
  jest.useRealTimers();
});

const ok = () => screen.getByRole('button', {name: '确认'});
/**
 * Looks for the right button, so a test without buttons has to look for the content instead.
 */
const isOpen = () => screen.queryByRole('button', {name: '确认'}) !== null;

function show(props: DialogProps) {
  render(
    <Root>
      <Text>页面</Text>
    </Root>,
  );
  act(() => {
    handle = Dialog.info({content: '是否删除', ...props});
  });
}
/**
 * 1000 ms is more than the 500 ms that a closed dialog stays for its fade.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

// The two handlers that give undefined differ in their number of parameters: `() => undefined` has
// none and the dialog closes, `_close => undefined` has one and is left to close for itself.
test.each<[string, DialogProps['onOk'], boolean]>([
  ['no handler', undefined, false],
  ['an empty result', () => undefined, false],
  ['any other result', () => true, true],
  ['a kept promise', () => Promise.resolve(), false],
  ['a broken promise', () => Promise.reject(new Error('no answer')), true],
  ['a handler that closes for itself, and has not', _close => undefined, true],
  ['a handler that closes for itself, and has', close => close(), false],
])('after %s the dialog is open: %s', async (_name, onOk, staysOpen) => {
  jest.spyOn(console, 'warn').mockImplementation();
  show({onOk});
  fireEvent.press(ok());
  await settle();
  expect(isOpen()).toBe(staysOpen);
});

test('a second tap while the first is under way does nothing', async () => {
  // Never settles, so the dialog is still busy when the left button is pressed.
  const onOk = jest.fn(() => new Promise(() => {}));
  show({onOk});
  fireEvent.press(ok());
  fireEvent.press(ok());
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', {name: '确认', busy: true})).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', {name: '取消'}));
  await settle();
  expect(isOpen()).toBe(false);
});

test('without buttons a tap beside the dialog closes it', async () => {
  show({footer: false});
  expect(screen.getByText('是否删除')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', {name: '关闭'}));
  await settle();
  expect(screen.queryByText('是否删除')).toBeNull();
});

test("the phone's back key answers like the left button", async () => {
  // The spy must stand before the dialog opens, or the listener that the test calls later would
  // not be recorded.
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onCancel = jest.fn();
  show({onCancel});
  act(() => {
    listen.mock.lastCall?.[1]();
  });
  await settle();
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
});

test('its handle takes it away', async () => {
  show({});
  act(handle.destroy);
  await settle();
  expect(screen.queryByText('是否删除')).toBeNull();
  expect(screen.getByText('页面')).toBeOnTheScreen();
});
