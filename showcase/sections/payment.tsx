import {useState} from 'react';
import {View} from 'react-native';
import {Toast} from '@/components/kit';
import {
  PayAmountPanel,
  PayInputPopup,
  type PayWayOption,
  type PayWayOptionValue,
  PayWayPickerSheet,
  PhoneCodeModal,
} from '@/components/Payment';
import {Example} from '../Example';
import {Opened} from '../Opened';

export const title = '支付';

const way = (value: PayWayOptionValue, label: string, more: Partial<PayWayOption> = {}): PayWayOption => ({
  value,
  label,
  disable: false,
  extra: '',
  helper: '',
  ...more,
});

const PAY_WAYS = {
  online: [
    way('1-2', '微信支付', {mark: 'wechat'}),
    way('1-4', '余额支付', {mark: 'balance', extra: '可用￥50.00', disable: true, helper: '余额不足'}),
  ],
  other: [way('3-6', '授信支付', {extra: '可用￥37,700.00'}), way('4-7', '货到付款', {disable: true})],
};

export default function PaymentExamples() {
  const [chosen, setChosen] = useState<PayWayOptionValue>();
  return (
    <>
      <Example name="应付金额">
        <View style={{padding: 12, backgroundColor: '#00A98F'}}>
          <PayAmountPanel money={12597.5} />
        </View>
      </Example>
      <Example name="弹层">
        <Opened name="支付密码">
          {(visible, close) => (
            <PayInputPopup visible={visible} total="170.60" onCancel={close} onCodeFinish={close} />
          )}
        </Opened>
        <Opened name="积分支付，密码错误">
          {(visible, close) => (
            <PayInputPopup
              isError
              visible={visible}
              title="积分支付"
              currency=""
              total="1,290积分"
              onCancel={close}
              onCodeFinish={(_, clear) => clear()}
            />
          )}
        </Opened>
        <Opened name="短信验证码">
          {(visible, close) => (
            <PhoneCodeModal
              Modalvisible={visible}
              maxLength={5}
              isSent
              onResend={() => Toast.show('已重新发送')}
              fnClosePhoneCode={close}
              handleFinish={code => {
                Toast.show(code);
                close();
              }}
            />
          )}
        </Opened>
        <Opened name="商家支持的支付方式">
          {(visible, close) => (
            <PayWayPickerSheet
              visible={visible}
              payWays={PAY_WAYS}
              value={chosen}
              onConfirm={({value}) => setChosen(value)}
              onCancel={close}
            />
          )}
        </Opened>
      </Example>
    </>
  );
}
