/*
 * Tests of what the panels do when opened, hidden and closed: that content survives hiding, which
 * callbacks a tap on the mask reaches, how the back key is handled, and in what order an action
 * sheet reports.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {BackHandler, TextInput} from 'react-native';
import {ActionSheet} from '@/components/ActionSheet';
import {Popup} from '.';

/**
 * Takes the first button of this name, so it counts on the mask coming before any other close
 * control.
 */
const mask = () => screen.getAllByRole('button', {name: '关闭'})[0];

test('a popup keeps what was typed while it is hidden', () => {
  const popup = (visible: boolean) => (
    <Popup visible={visible}>
      <TextInput placeholder="备注" />
    </Popup>
  );
  render(popup(true));
  fireEvent.changeText(screen.getByPlaceholderText('备注'), '急');
  const field = screen.getByPlaceholderText('备注');
  screen.rerender(popup(false));
  expect(screen.queryByPlaceholderText('备注')).toBeNull();
  screen.rerender(popup(true));
  // Asks for the same instance, not an equal one: content that was unmounted while hidden would
  // come back as a new field, without the typed text.
  expect(screen.getByPlaceholderText('备注')).toBe(field);
});

test.each([
  [true, ['onClose', 'onClickOverlay']],
  [false, ['onClickOverlay']],
])('with closeOnClickOverlay %s a tap on the mask tells %j', (closeOnClickOverlay, told) => {
  const calls: string[] = [];
  render(
    <Popup
      visible
      closeable={false}
      closeOnClickOverlay={closeOnClickOverlay}
      onClose={() => calls.push('onClose')}
      onClickOverlay={() => calls.push('onClickOverlay')}
    />,
  );
  fireEvent.press(mask());
  expect(calls).toEqual(told);
});

test("the phone's back key closes the popup that is open, and leaves the page when none is", () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onClose = jest.fn();
  render(<Popup onClose={onClose} />);
  // A closed popup must not listen at all, or it would take the back key from the page.
  expect(listen).not.toHaveBeenCalled();
  screen.rerender(<Popup visible onClose={onClose} />);
  // Calls the registered handler by hand. Its true tells React Native that the key press is dealt
  // with, so the page stays.
  expect(listen.mock.calls[0][1]()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an action sheet closes, then hands back the very record that was chosen', () => {
  const actions = [
    {name: '从高到低', value: 1},
    {name: '从低到高', describe: '先看便宜的', value: 2},
  ];
  // One list for all callbacks, so that their order is tested too.
  const calls: unknown[] = [];
  render(
    <ActionSheet
      visible
      actions={actions}
      cancelText="取消"
      onClose={() => calls.push('close')}
      onSelect={action => calls.push(action)}
      onCancel={() => calls.push('cancel')}
    />,
  );
  fireEvent.press(screen.getByRole('button', {name: /先看便宜的/}));
  expect(calls).toEqual(['close', actions[1]]);
  // toEqual would also accept a copy; this one wants the caller's own object.
  expect(calls[1]).toBe(actions[1]);
  fireEvent.press(screen.getByRole('button', {name: '取消'}));
  expect(calls.slice(2)).toEqual(['close', 'cancel']);
});
