import {View} from 'react-native';
import {CodeLine} from '@/components/CodeLine';
import {Header} from '@/components/Header';
import {Toast} from '@/components/kit';
import {ResultPage} from '@/components/ResultPage';
import {StepBar} from '@/components/StepBar';
import {Example} from '../Example';

export const title = '多步流程';

const button = {label: '进入首页', onPress: () => Toast.show('首页')};

export default function Roads() {
  return (
    <>
      <Example name="StepBar: in a header, and thin" flush>
        <Header title={<StepBar step={2} />} />
        <Header title={<StepBar thin total={3} step={1} />} />
      </Example>
      <Example name="CodeLine: a code is sent, or refused">
        <CodeLine placeholder="验证码" send={async () => ({code: 1000, message: '', data: null})} />
        <CodeLine
          placeholder="验证码"
          send={async () => ({code: 1001, message: '发送过于频繁', data: null})}
        />
      </Example>
      <Example name="ResultPage: done" flush>
        <View style={{height: 420}}>
          <ResultPage title="提交成功" outcome="提交成功" notes={['请等待平台审核']} button={button} />
        </View>
      </Example>
      <Example name="ResultPage: refused, with the button at its foot" flush>
        <View style={{height: 420}}>
          <ResultPage hasFailed isMainButton title="提交失败" outcome="不满足以下条件" button={button} />
        </View>
      </Example>
    </>
  );
}
