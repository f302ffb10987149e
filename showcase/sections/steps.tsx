import {Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {SectionCard} from '@/components/SectionCard';
import {StepPage} from '@/components/StepPage';
import {Example} from '../Example';

export const title = '分步办理';

const SHORT = ['填写信息', '认证方式', '开始认证', '认证结果'];
const LONG = ['Company information', 'Documents of the company', "Representative's mobile number", 'Account'];

const step = (steps: string[], current: number, isBusy: boolean) => (
  <View style={{height: 360}}>
    <StepPage
      title="企业会员认证"
      steps={steps}
      current={current}
      isBusy={isBusy}
      footer={<BottomBar buttons={[{label: '下一步', loading: isBusy, onPress: () => undefined}]} />}
    >
      <View style={{padding: 8}}>
        <SectionCard ribbon title="认证信息">
          <Text>杭州云栖商贸有限公司</Text>
        </SectionCard>
      </View>
    </StepPage>
  </View>
);

export default function StepExamples() {
  return (
    <>
      <Example flush name="第一步">
        {step(SHORT, 0, false)}
      </Example>
      <Example flush name="Long labels, while something is being sent">
        {step(LONG, 2, true)}
      </Example>
    </>
  );
}
