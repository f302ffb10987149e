import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';
import {Text} from 'react-native';
import {Button, Form, Input, View} from '.';

type Values = {phone: string; address: {city: string}; count: number};

const onSubmit = jest.fn();

function FormPage() {
  const form = useForm<Values>({defaultValues: {phone: '', address: {city: '杭州'}, count: 2}});
  return (
    <Form formActions={form}>
      <Input
        name="phone"
        labelText="手机号"
        onChange={text => text.length === 11 && form.setValue('count', 11)}
      />
      <View>
        <Form formActions={form}>
          <Input name="address.city" placeholder="城市" />
          <Input name="count" placeholder="数量" />
        </Form>
      </View>
      <Button onPress={form.handleSubmit(values => onSubmit(values))}>提交</Button>
    </Form>
  );
}

test('a form binds its named fields at any depth, both ways', async () => {
  const user = userEvent.setup();
  render(<FormPage />);
  expect(screen.getByPlaceholderText('城市')).toHaveDisplayValue('杭州');
  await user.type(screen.getByLabelText('手机号'), '13800138000');
  expect(screen.getByPlaceholderText('数量')).toHaveDisplayValue('11');
  await user.press(screen.getByRole('button', {name: '提交'}));
  expect(onSubmit).toHaveBeenCalledWith({phone: '13800138000', address: {city: '杭州'}, count: 11});
});

test('of two change handlers only onChangeText hears of an edit', () => {
  const [onChange, onChangeText] = [jest.fn(), jest.fn()];
  render(<Input placeholder="备注" onChange={onChange} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByPlaceholderText('备注'), '急');
  expect(onChangeText.mock.calls).toEqual([['急']]);
  expect(onChange).not.toHaveBeenCalled();
});

test('a row with its own press handler takes every tap and keeps the keyboard away', () => {
  const onPress = jest.fn();
  render(<Input disabled labelText="日期" value="2024-03-05" itemProps={{onPress}} />);
  fireEvent.press(screen.getByRole('button', {name: '日期 2024-03-05'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByDisplayValue('2024-03-05', {includeHiddenElements: true})).toHaveStyle({
    pointerEvents: 'none',
  });
});

test('the eye shows and hides a password, unless the page brings its own element', () => {
  const {rerender} = render(<Input.Password placeholder="密码" />);
  const isHidden = () => screen.getByPlaceholderText('密码').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByRole('button', {name: '显示密码'}));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByRole('button', {name: '隐藏密码'}));
  expect(isHidden()).toBe(true);
  rerender(<Input.Password placeholder="密码" afterIcon={<Text>忘记密码</Text>} />);
  expect(screen.queryByRole('button')).toBeNull();
});
