/*
 * Checks how the kit's inputs work alone and when bound by name to a react-hook-form form.
 * FormPage covers values travelling both ways through nested forms, and CheckedForm covers rules,
 * messages and a submit that is held back. Both pages hand their values to the one onSubmit mock,
 * so a test that expects no call must clear it first.
 */
import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';
import {Text} from 'react-native';
import {UploadCard} from '@/components/Upload';
import {Button, DatePicker, Form, FormController, Input, Toast, View, whenValid} from '.';

type Values = {phone: string; address: {city: string}; count: number};

const onSubmit = jest.fn();

/**
 * The inner Form receives the same form object, so its fields write into the same values as the
 * outer ones. The phone's handler sets the count from code, which tests the way from the form back
 * to a field.
 */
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
  // Text is typed one character at a time, and only the eleventh makes the handler set the count.
  await user.type(screen.getByLabelText('手机号'), '13800138000');
  expect(screen.getByPlaceholderText('数量')).toHaveDisplayValue('11');
  await user.press(screen.getByRole('button', {name: '提交'}));
  // The count arrives as the number 11 because it was set from code and not typed, and the dotted
  // name has become a nested record.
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
  // The row is announced as one button, named by its label and its value.
  fireEvent.press(screen.getByRole('button', {name: '日期 2024-03-05'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  // With pointer events off, a tap on the input falls through to the row and does not focus the
  // input.
  expect(screen.getByDisplayValue('2024-03-05', {includeHiddenElements: true})).toHaveStyle({
    pointerEvents: 'none',
  });
});

test('the eye shows and hides a password, unless the page brings its own element', () => {
  const {rerender} = render(<Input.Password placeholder="密码" />);
  // A function, because each press changes the property and it has to be read afresh.
  const isHidden = () => screen.getByPlaceholderText('密码').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByRole('button', {name: '显示密码'}));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByRole('button', {name: '隐藏密码'}));
  expect(isHidden()).toBe(true);
  rerender(<Input.Password placeholder="密码" afterIcon={<Text>忘记密码</Text>} />);
  expect(screen.queryByRole('button')).toBeNull();
});

/**
 * Each default probes one rule: a title of two spaces must count as missing, a short number breaks
 * the pattern, an undefined day and an empty list fail as required. The empty note has a pattern
 * but is not required, so it must pass. The warehouse is valid only when it equals the title.
 */
function CheckedForm() {
  const form = useForm({
    defaultValues: {title: '  ', tel: '12345', day: undefined, licence: [], warehouse: '', note: ''},
  });
  // Three digits, a hyphen and eight digits: '12345' fails, '020-12345678' passes.
  const shape = {value: /^\d{3}-\d{8}$/, message: '格式为020-12345678'};
  return (
    <Form formActions={form}>
      <Input name="title" labelText="抬头" rules={{required: '请填写抬头'}} />
      <Input name="tel" labelText="电话" rules={{pattern: shape}} />
      <DatePicker.FormDatePicker name="day" labelText="日期" rules={{required: '请选择日期'}} />
      <UploadCard name="licence" rules={{required: '请上传执照'}} />
      <FormController<string>
        name="warehouse"
        rules={{validate: (warehouse, {title}) => (warehouse === title ? undefined : '请选择仓库')}}
      >
        {({onChange}) => <Button onPress={() => onChange('抬头')}>仓库</Button>}
      </FormController>
      <Input name="note" labelText="备注" rules={{pattern: shape}} />
      <Button onPress={whenValid(form, onSubmit)}>提交</Button>
    </Form>
  );
}

test('nothing is sent while an entry breaks a rule; each field says what is wrong until it is mended', async () => {
  onSubmit.mockClear();
  // The stub records the calls and draws nothing, so the alerts found below come from the fields
  // alone.
  const toast = jest.spyOn(Toast, 'show').mockReturnValue({hide() {}} as never);
  const user = userEvent.setup();
  render(<CheckedForm />);
  // Collects the messages in the order in which the fields are drawn.
  const faults = () => screen.queryAllByRole('alert').map(({props}) => props.children);
  await user.press(screen.getByRole('button', {name: '提交'}));
  expect(faults()).toEqual(['请填写抬头', '格式为020-12345678', '请选择日期', '请上传执照', '请选择仓库']);
  // All five faults show at their fields, but only the first is also raised as a toast, and once.
  expect(toast.mock.calls).toEqual([['请填写抬头']]);

  // Without clearing, the two spaces would stay in front of the typed text, and the warehouse
  // could no longer equal the title.
  await user.clear(screen.getByLabelText('抬头'));
  await user.type(screen.getByLabelText('抬头'), '抬头');
  // This comes after the title is typed, because the rule compares the two when the warehouse
  // changes. The other three messages remain, as their fields were not touched.
  await user.press(screen.getByRole('button', {name: '仓库'}));
  expect(faults()).toEqual(['格式为020-12345678', '请选择日期', '请上传执照']);
  expect(onSubmit).not.toHaveBeenCalled();
});
