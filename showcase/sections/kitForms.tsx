import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {
  Button,
  DatePicker,
  Form,
  FormController,
  Icons,
  Input,
  Sheets,
  Text,
  Toast,
  View,
} from '@/components/kit';
import {Example} from '../Example';

export const title = 'Kit: forms';

export default function FormExamples() {
  const form = useForm({
    defaultValues: {name: '', phone: '13800138000', password: '', day: Date.now(), note: ''},
  });
  const [open, setOpen] = useState<'sheet' | 'month' | 'moment'>();
  const close = () => setOpen(undefined);
  const confirm = (date: number) => {
    Toast.show(new Date(date).toLocaleString());
    close();
  };
  return (
    <>
      <Example name="Form: labels in one column">
        <Form formActions={form} labelLayout="fixedLabel">
          <Input name="name" labelText="收货人" placeholder="请输入姓名" />
          <Input name="phone" labelText="手机号码" suffix={<Text tags="h5">获取验证码</Text>} />
          <Input.Password name="password" labelText="支付密码" placeholder="请输入密码" />
          <DatePicker.FormDatePicker name="day" labelText="交易日期" />
          <Input name="note" labelText="备注" placeholder="选填" multiline numberOfLines={3} />
          <FormController labelText="发票" suffix={<Icons name="right" size={14} />}>
            <Text tags="h5" style={{flex: 1}}>
              不开发票
            </Text>
          </FormController>
        </Form>
      </Example>
      <Example name="Input: no label, icon, disabled">
        <Input beforeIcon={<Icons name="search1" size={16} />} placeholder="搜索订单" />
        <Input disabled labelText="会员编号" value="20240305" />
      </Example>
      <Example name="Sheets and DatePicker">
        <View style={{gap: 12}}>
          <Button onPress={() => setOpen('sheet')}>面板</Button>
          <Button onPress={() => setOpen('month')}>月份</Button>
          <Button onPress={() => setOpen('moment')}>时间</Button>
        </View>
        <Sheets visible={open === 'sheet'} toggle={close}>
          <Text tags="h4">选择规格</Text>
          <Input placeholder="数量" />
          <Button block onPress={() => Toast.show('请选择规格')}>
            确定
          </Button>
        </Sheets>
        <DatePicker visible={open === 'month'} mode="month" toggle={close} onConfirm={confirm} />
        <DatePicker visible={open === 'moment'} mode="datetime" toggle={close} onConfirm={confirm} />
      </Example>
    </>
  );
}
