import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';
import type {FormFieldGroup} from '@/api/types/member';
import {Button, whenValid} from '@/components/kit';
import {answersOf, FieldGroups, firstAnswers} from '.';

const send = jest.fn();
const fieldEnum = [
  {label: '办公', value: 'office'},
  {label: '零售', value: 'shop'},
];
const groups = [
  {
    groupName: '经营信息',
    elements: [
      {fieldName: 'name', fieldLocalName: null, fieldCNName: '名称', fieldType: 'string'},
      {fieldName: 'use', fieldLocalName: '用途', fieldType: 'select', fieldEnum, fieldValue: 'shop'},
      {fieldName: 'kinds', fieldLocalName: '类别', fieldType: 'checkbox', fieldEnum, fieldValue: ['office']},
      {fieldName: 'size', fieldLocalName: '规模', fieldType: 'slider', fieldValue: '12'},
      {
        fieldName: 'people',
        fieldLocalName: '联系人',
        fieldType: 'list',
        configs: [{fieldName: 'person', fieldLocalName: '姓名', fieldType: 'string'}],
      },
    ],
  },
  {groupName: '其他'},
] as unknown as FormFieldGroup[];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Page() {
  const form = useForm({defaultValues: firstAnswers(groups)});
  return (
    <>
      <FieldGroups groups={groups} form={form} />
      <Button onPress={whenValid(form, values => send(answersOf(groups, values)))}>提交</Button>
    </>
  );
}
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, {name}));

test('each field shows what is stored and sends what was entered; a wheel left alone changes nothing', async () => {
  render(<Page />);
  fireEvent.changeText(screen.getByLabelText('名称'), '云栖');
  press('零售', 'checkbox');
  press('用途:零售');
  press('确定');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.changeText(screen.getByLabelText('姓名'), '林夏');
  press('添加联系人');
  fireEvent.changeText(screen.getAllByLabelText('姓名')[1], '周远');
  fireEvent.press(screen.getAllByRole('button', {name: '删除'})[0]);
  await act(async () => press('提交'));
  expect(send.mock.lastCall).toEqual([
    {name: '云栖', use: 'shop', kinds: ['office', 'shop'], size: '12', people: [{person: '周远'}]},
  ]);
});
