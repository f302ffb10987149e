import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {Text, View} from 'react-native';
import type {Area} from '@/api/types/area';
import {AppButton} from '@/components/AppButton';
import {type AreaLevels, AreaSteps, AreaWheels} from '@/components/AreaPicker';
import {BottomBar} from '@/components/BottomBar';
import {Toast, whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import type {AreaLevel} from '@/services/deliveryTo';
import type {ApiReply} from '@/services/request';
import {areasWithin, initialOf} from '../../sample-gateway/data/districts';
import {Example} from '../Example';

export const title = '表单与地区';

const ask = async (parent: string) =>
  ({
    code: 1000,
    message: '',
    data: areasWithin(parent).map(area => ({...area, firstName: initialOf(area.name)})),
  }) as ApiReply<Area[]>;
const levels: AreaLevels = [ask, ask, ask, ask];
const types = [
  {label: '企业', value: 1},
  {label: '个人', value: 2},
];

function Invoice() {
  const form = useForm({
    defaultValues: {
      type: 1,
      title: '',
      taxNo: '',
      amount: '',
      day: undefined as number | undefined,
      area: [] as AreaLevel[],
      address: '',
      isDefault: true,
      licence: [] as string[],
      warehouse: '',
    },
  });
  const [type, warehouse] = form.watch(['type', 'warehouse']);
  return (
    <>
      <RowForm
        form={form}
        cards={[
          {
            title: '发票信息',
            rows: [
              {kind: 'choice', name: 'type', label: '开具类型', options: types},
              {
                name: 'title',
                label: '发票抬头',
                placeholder: '请填写发票抬头',
                rules: {required: '请填写发票抬头'},
              },
              type === 1 && {name: 'taxNo', label: '纳税号', placeholder: '请填写纳税号', maxLength: 20},
              {kind: 'money', name: 'amount', label: '金额', placeholder: '0.00', suffix: '元'},
              {kind: 'date', name: 'day', label: '开票日期', rules: {required: '请选择开票日期'}},
              {kind: 'switch', name: 'isDefault', label: '设为默认'},
            ],
          },
          {
            title: '其他信息(非必填)',
            rows: [
              {kind: 'area', name: 'area', label: '收货地区', levels, rules: {required: '请选择收货地区'}},
              {
                name: 'address',
                label: '详细地址',
                placeholder: '请填写详细地址，楼号、门牌号等',
                multiline: true,
              },
              {
                kind: 'link',
                name: 'warehouse',
                label: 'Warehouse that receives the returned goods',
                text: warehouse,
                onPress: () => form.setValue('warehouse', 'East China central warehouse, building 4'),
              },
              {kind: 'custom', label: '备注', children: <Text>纸质发票随货寄出</Text>},
              {
                kind: 'pictures',
                name: 'licence',
                label: '营业执照',
                max: 3,
                rules: {required: '请上传营业执照'},
              },
            ],
          },
        ]}
      />
      <BottomBar buttons={[{label: '保存', onPress: whenValid(form, values => Toast.show(values.title))}]} />
    </>
  );
}

export default function RowForms() {
  const [area, setArea] = useState<AreaLevel[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Invoice />
      <Example name={`地区：${area.map(({name}) => name).join(' ') || '未选择'}`} flush>
        <View style={{height: 360}}>
          <AreaSteps letters levels={levels} value={area} onChoose={setArea} />
        </View>
      </Example>
      <Example name="地区：滚轮">
        <AppButton onPress={() => setIsOpen(true)}>选择地区</AppButton>
        <AreaWheels
          visible={isOpen}
          levels={levels.slice(0, 3)}
          value={area}
          onChoose={setArea}
          onClose={() => setIsOpen(false)}
        />
      </Example>
    </>
  );
}
