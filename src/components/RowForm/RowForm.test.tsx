import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';
import {Button, Toast, whenValid} from '@/components/kit';
import {RowForm} from '.';
import {cleanEntry} from './cleanEntry';

const send = jest.fn();
jest.spyOn(Toast, 'show').mockReturnValue(0);

function Invoice() {
  const form = useForm({
    defaultValues: {type: 1, taxNo: '', amount: '', bankNo: '', isDefault: false, area: []},
  });
  const options = [
    {label: '企业', value: 1},
    {label: '个人', value: 2},
  ];
  return (
    <>
      <RowForm
        form={form}
        cards={[
          {
            rows: [
              {kind: 'choice', name: 'type', label: '类型', options},
              form.watch('type') === 1 && {name: 'taxNo', label: '纳税号', rules: {required: '请填写纳税号'}},
              {kind: 'money', name: 'amount', label: '金额'},
              {kind: 'number', name: 'bankNo', label: '行号', maxLength: 6},
              {kind: 'switch', name: 'isDefault', label: '设为默认'},
            ],
          },
        ]}
      />
      <Button onPress={whenValid(form, values => send(values))}>保存</Button>
    </>
  );
}

test('rows fill the form; a row that is no longer asked for is not checked', async () => {
  const user = userEvent.setup();
  render(<Invoice />);
  await user.type(screen.getByLabelText('金额'), '12.345');
  await user.paste(screen.getByLabelText('行号'), '10 21 00 7');
  fireEvent.press(screen.getByRole('switch', {name: '设为默认'}));
  await user.press(screen.getByRole('button', {name: '保存'}));
  expect(screen.getByRole('alert')).toHaveTextContent('请填写纳税号');
  await user.press(screen.getByRole('radio', {name: '个人'}));
  await user.press(screen.getByRole('button', {name: '保存'}));
  expect(send.mock.calls).toEqual([
    [{type: 2, taxNo: '', amount: '12.34', bankNo: '102100', isDefault: true, area: []}],
  ]);
});

test.each([
  ['money', '￥1,280.5', '1280.5'],
  ['money', '3。14。1', '3.14'],
  ['quantity', '0.1234', '0.123'],
  ['number', '6222 0210-01', '6222021001'],
  ['phone', '+86 138 0013 8000', '13800138000'],
  ['text', ' 3。14 ', ' 3。14 '],
] as const)('as %s, "%s" is kept as "%s"', (kind, typed, kept) => expect(cleanEntry(kind, typed)).toBe(kept));
