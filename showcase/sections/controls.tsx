import {useState} from 'react';
import {Text, View} from 'react-native';
import {Checkbox} from '@/components/Checkbox';
import {Radio, RadioButton} from '@/components/Radio';
import {SearchBar} from '@/components/SearchBar';
import {Stepper} from '@/components/Stepper';
import {Switch} from '@/components/Switch';
import {TextArea} from '@/components/TextArea';
import {science} from '@/components/theme';
import {Example} from '../Example';

export const title = '输入控件';

const row = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16} as const;
const label = {color: '#FFF', fontSize: 12};

export default function ControlExamples() {
  const [keyword, setKeyword] = useState('螺丝');
  const [amount, setAmount] = useState<number | string>(3);
  const [opinion, setOpinion] = useState('');
  return (
    <>
      <Example name="搜索栏：输入、只读" flush>
        <SearchBar value={keyword} onChange={setKeyword} clearable showAction />
        <SearchBar editable={false} label="商品" />
      </Example>
      <Example name="几行字">
        <TextArea placeholder="说说您的意见" value={opinion} onChange={setOpinion} />
      </Example>
      <Example name="步进器：普通、到上限、禁用">
        <View style={row}>
          <Stepper value={amount} onChange={setAmount} />
          <Stepper value={5} max={5} inputWidth={40} />
          <Stepper value={2} disabled inputWidth={40} />
        </View>
      </Example>
      <Example name="开关：普通、禁用、带文字">
        <View style={row}>
          <Switch accessibilityLabel="接收通知" />
          <Switch checked />
          <Switch checked disabled />
          <Switch openNode={<Text style={label}>开启</Text>} closeNode={<Text style={label}>关闭</Text>} />
        </View>
      </Example>
      <Example name="多选">
        <Checkbox.Group defaultValue={['a']}>
          <View style={row}>
            <Checkbox value="a">包邮</Checkbox>
            <Checkbox value="b">有货</Checkbox>
            <Checkbox value="c" color="#EF3346">
              促销
            </Checkbox>
          </View>
        </Checkbox.Group>
      </Example>
      <Example name="单选：普通、禁用">
        <Radio.Group defaultValue={1} customStyle={row}>
          <Radio value={1}>个人</Radio>
          <Radio value={2}>企业</Radio>
        </Radio.Group>
        <Radio.Group defaultValue={1} disabled customStyle={{...row, marginTop: 12}}>
          <Radio value={1}>个人</Radio>
          <Radio value={2}>企业</Radio>
        </Radio.Group>
      </Example>
      <Example name="按钮式单选：浅色底、彩色底">
        <View style={row}>
          <Radio.Group defaultValue={1} type="radio.button">
            <RadioButton value={1}>外部状态</RadioButton>
            <RadioButton value={2}>内部状态</RadioButton>
          </Radio.Group>
        </View>
        <View style={[row, {marginTop: 12, padding: 12, backgroundColor: science.colors.primary}]}>
          <Radio.Group defaultValue={1} type="radio.button" theme="light" buttonSize="small">
            <RadioButton value={1}>商品</RadioButton>
            <RadioButton value={2}>店铺</RadioButton>
          </Radio.Group>
        </View>
      </Example>
    </>
  );
}
