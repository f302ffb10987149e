import {useForm} from 'react-hook-form';
import {Text, View} from 'react-native';
import type {FormField, FormFieldGroup} from '@/api/types/member';
import {Avatar} from '@/components/Avatar';
import {BottomBar} from '@/components/BottomBar';
import {answersOf, FieldGroups, firstAnswers} from '@/components/FieldGroups';
import {Toast, whenValid} from '@/components/kit';
import {SwipeToDelete} from '@/components/SwipeToDelete';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = '网关定义的表单，可删除的行';

const field = (
  fieldName: string,
  fieldType: FormField['fieldType'],
  fieldLocalName: string,
  more?: object,
) => ({
  fieldName,
  fieldType,
  fieldLocalName,
  ...more,
});
const fieldEnum = [
  {label: '办公自用', value: 1},
  {label: '门店零售', value: 2},
  {label: '项目工程，需要分批交付', value: 3},
];
const groups: FormFieldGroup[] = [
  {
    groupName: '企业信息',
    elements: [
      field('name', 'string', '企业名称', {fieldRemark: '与营业执照一致的企业全称'}),
      field('people', 'long', 'Number of employees in all branches, agencies included', {fieldValue: 86}),
      field('kind', 'select', '主要用途', {fieldEnum}),
      field('kinds', 'checkbox', '全部用途', {fieldEnum, fieldValue: [1, 3]}),
      field('licence', 'upload', '营业执照'),
    ],
  },
  {
    groupName: '联系人',
    elements: [
      field('contacts', 'list', '联系人', {
        fieldValue: [{person: '林夏', use: 1}, {}],
        configs: [
          field('person', 'string', '姓名', {fieldRemark: '真实姓名'}),
          field('use', 'radio', '负责', {fieldEnum}),
        ],
      }),
    ],
  },
];

export default function Fields() {
  const form = useForm({defaultValues: firstAnswers(groups)});
  const tell = (values: Record<string, unknown>) => Toast.show(JSON.stringify(answersOf(groups, values)));
  return (
    <>
      <FieldGroups groups={groups} form={form} />
      <BottomBar buttons={[{label: '提交审核', onPress: whenValid(form, tell)}]} />
      <Example name="SwipeToDelete：向左滑动">
        <SwipeToDelete onDelete={() => Toast.show('删除')}>
          <Text style={{paddingVertical: 24}}>文三路478号华星时代广场12层</Text>
        </SwipeToDelete>
      </Example>
      <Example name="Avatar">
        <View style={{flexDirection: 'row', alignItems: 'center', gap: 12}}>
          <Avatar logo={picture('#9BD8CB')} size={60} />
          <Avatar logo={undefined} />
          <Avatar logo={undefined} size={36} />
        </View>
      </Example>
    </>
  );
}
