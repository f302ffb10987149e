import {View} from 'react-native';
import {Empty} from '@/components/Empty';
import {Button} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {LoadMore} from '@/components/LoadMore';
import {NetworkRetry} from '@/components/NetworkRetry';
import {Example} from '../Example';

export const title = '加载与空状态';

export default function WaitingExamples() {
  return (
    <>
      <Example name="列表底部">
        <LoadMore loading />
        <LoadMore loading vertical text="正在上传" size={20} />
        <LoadMore noMore />
      </Example>
      <Example name="加载图标">
        <LoadingIcon size={28} customStyle={{alignSelf: 'center'}} />
      </Example>
      <Example name="没有内容">
        <Empty description="您还没有相关的订单" />
      </Example>
      <Example name="网络错误" flush>
        <View style={{height: 340}}>
          <NetworkRetry isTimeout />
        </View>
      </Example>
      <Example name="提交时的遮罩，两秒" flush>
        <View style={{height: 200, alignItems: 'center', justifyContent: 'center'}}>
          <Button
            onPress={() => {
              LoadingOverlay.show();
              setTimeout(LoadingOverlay.hide, 2000);
            }}
          >
            提交
          </Button>
          <LoadingOverlay />
        </View>
      </Example>
    </>
  );
}
