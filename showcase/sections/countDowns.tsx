import {useState} from 'react';
import {Text} from 'react-native';
import {CodeCountDown} from '@/components/CodeCountDown';
import {CodeInput} from '@/components/CodeInput';
import {CountDown} from '@/components/CountDown';
import {Example} from '../Example';

export const title = '倒计时与验证码';

export default function CountDowns() {
  const [code, setCode] = useState('');
  return (
    <>
      <Example name="倒计时">
        <CountDown count={90_061} />
        <CountDown count={90_061} format="DD天 HH:mm:ss" />
        <CountDown count={75}>
          {(left, {formatTime}) => <Text>{`还剩${left}秒，即${formatTime.minute}分`}</Text>}
        </CountDown>
      </Example>
      <Example name="获取验证码">
        <CodeCountDown render={count => (count ? `${count}s` : '发送')} />
        <CodeCountDown.Input labelText="验证码" />
      </Example>
      <Example name={`验证码${code && `：${code}`}`}>
        <CodeInput onFinish={full => setCode(full)} />
      </Example>
      <Example name="支付密码，输满后清空">
        <CodeInput isEncrypt onFinish={(_code, clear) => setTimeout(clear, 800)} />
      </Example>
    </>
  );
}
