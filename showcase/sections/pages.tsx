import {Text, View} from 'react-native';
import {FormFrame} from '@/components/FormFrame';
import {FormPage} from '@/components/FormPage';
import {PageBoundary} from '@/components/PageBoundary';
import {WebContent} from '@/components/WebContent';
import {Example} from '../Example';

export const title = '整页';

function Broken(): never {
  throw new Error('这一页出错了');
}

const nothing = () => undefined;

export default function PageExamples() {
  return (
    <>
      <Example name="底部提交的表单：可提交、提交中" flush>
        {[false, true].map(isBusy => (
          <View key={String(isBusy)} style={{height: 240}}>
            <FormFrame title="新增入库单" isBusy={isBusy} onSubmit={nothing}>
              <Text style={{padding: 16}}>表单</Text>
            </FormFrame>
          </View>
        ))}
      </Example>
      <Example name="大标题的短表单" flush>
        <View style={{height: 240}}>
          <FormPage title="找回密码">
            <Text>表单</Text>
          </FormPage>
        </View>
      </Example>
      <Example name="网页内容" flush>
        <View style={{height: 160}}>
          <WebContent title="公告" html="<h3>放假通知</h3><p>春节期间照常发货。</p>" />
        </View>
      </Example>
      <Example name="出错的页面" flush>
        <View style={{height: 240}}>
          <PageBoundary onLeave={nothing}>
            <Broken />
          </PageBoundary>
        </View>
      </Example>
    </>
  );
}
