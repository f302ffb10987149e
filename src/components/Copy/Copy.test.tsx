/*
 * Presses the copy button with a working clipboard, a refusing one and an empty text, and checks
 * the toast and what was written.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Toast} from '@/components/kit';
import {clipboard} from '@/platform/clipboard';
import {Copy} from '.';

test.each([
  ['a text', 'P1', true, '复制成功', ['P1']],
  ['a text that the phone refuses', 'P1', false, '复制失败，请重试', ['P1']],
  ['nothing', '', true, '没有可复制的内容', undefined],
])('copying %s', async (_what, text, isCopied, told, written) => {
  // Spies outlive a table row, so earlier calls are cleared before `calls[0]` is read; undefined
  // there means that nothing was written.
  const write = jest.spyOn(clipboard, 'write').mockClear().mockResolvedValue(isCopied);
  const show = jest.spyOn(Toast, 'show').mockClear().mockReturnValue(0);
  render(<Copy text={text} description="订单号" />);
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(show).toHaveBeenCalledWith(told));
  expect(write.mock.calls[0]).toEqual(written);
});
