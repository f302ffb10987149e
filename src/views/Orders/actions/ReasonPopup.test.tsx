import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ReasonPopup} from './ReasonPopup';

test('the reason on screen is sent, once; what was typed for another stays for later', async () => {
  const onConfirm = jest.fn().mockResolvedValue(undefined);
  render(
    <ReasonPopup
      visible
      title="取消订单"
      reasons={['价格有点贵', '运费太高']}
      onClose={() => {}}
      onConfirm={onConfirm}
    />,
  );
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', {name})));
  const field = () => screen.getByPlaceholderText('点击输入其他原因');

  await press('其他原因');
  fireEvent.changeText(field(), '买错了');
  await press('确认');
  await press('取消');
  fireEvent.press(screen.getByRole('radio', {name: '运费太高'}));
  await press('确认');
  expect(onConfirm.mock.calls).toEqual([['买错了'], ['运费太高']]);
  await press('其他原因');
  expect(field().props.value).toBe('买错了');

  onConfirm.mockReturnValue(new Promise(() => {}));
  await press('确认');
  fireEvent.press(screen.getByRole('button', {name: /确认/, busy: true}));
  expect(onConfirm).toHaveBeenCalledTimes(3);
});
