import {useState} from 'react';
import {Text} from 'react-native';
import {AgreementLinks} from '@/components/AgreementLinks';
import {EntryLine} from '@/components/EntryLine';
import {Button} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {ACCOUNT_PASSWORD, NewPasswordFields, useNewPassword} from '@/components/NewPassword';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {RichText} from '@/components/RichText';
import {VersionTipsModal} from '@/components/VersionTipsModal';
import {formatMessage} from '@/services/text';
import type {DownloadStatus} from '@/services/useVersionUpdate';
import {Example} from '../Example';

export const title = '账号表单';

const NOTICES = ['用户协议', '隐私政策'].map(name => ({title: name, content: `<p>${name}</p>`}));

const HTML = `<h3>新功能</h3><p>首页<b>改版</b>，支持<span style="color:#D32F2F">多商城</span>。
<a href="https://www.velmora.example">查看详情</a></p><ol><li>进货单分组</li><li>批量结算</li></ol>
<table><tr><th>版本</th><th>日期</th></tr><tr><td>1.0.0</td><td>2026-01-01</td></tr></table>`;

const STATES: DownloadStatus[] = ['free', 'downloading', 'downloaded', 'error'];

export default function AccountForms() {
  const [number, setNumber] = useState(NO_NUMBER);
  const [fault, setFault] = useState<string>();
  const [offered, setOffered] = useState<DownloadStatus>();
  const password = useNewPassword(ACCOUNT_PASSWORD);
  return (
    <>
      <Example name="EntryLine: plain, secret, with a fault">
        <EntryLine placeholder="账号" />
        <EntryLine isSecret placeholder="密码" />
        <EntryLine placeholder="邮箱" error="该邮箱尚未绑定账号" />
      </Example>
      <Example name="PhoneField and SmsCodeField">
        <PhoneField value={number} onChange={setNumber} error={fault} placeholder="手机号" />
        <SmsCodeField
          number={number}
          placeholder="验证码"
          send={async () => ({code: 1000, message: '', data: null})}
          onPhoneFault={setFault}
        />
        <MainButton onPress={() => setFault(phoneFault(number, 'login.ple.phone_'))}>
          {formatMessage({id: 'login.login._'})}
        </MainButton>
      </Example>
      <Example name="NewPasswordFields">
        <NewPasswordFields password={password} onSubmit={password.read} />
        <MainButton onPress={password.read}>{formatMessage({id: 'login.btn.sure'})}</MainButton>
      </Example>
      <Example name="AgreementLinks">
        <Text>
          阅读并同意
          <AgreementLinks notices={NOTICES} />
        </Text>
      </Example>
      <Example name="RichText">
        <RichText html={HTML} width={320} />
      </Example>
      <Example name="VersionTipsModal">
        {STATES.map(state => (
          <Button key={state} type="info" onPress={() => setOffered(state)}>
            {state}
          </Button>
        ))}
        <VersionTipsModal
          visible={offered !== undefined}
          version="v1.2.0"
          downloadStatus={offered}
          progress={0.4}
          onUpdate={() => {}}
          onClose={() => setOffered(undefined)}
        />
      </Example>
    </>
  );
}
