import {Text} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Toast} from '@/components/kit';
import {Example} from '../Example';

export const title = '页脚按钮';

const button = (label: string) => ({label, onPress: () => Toast.show(label)});

export default function BottomBars() {
  return (
    <>
      <Example name="一个、两个" flush>
        <BottomBar buttons={[button('提交')]} />
        <BottomBar buttons={[{...button('审核不通过'), plain: true}, button('审核通过')]} />
      </Example>
      <Example name="四个，英文" flush>
        <BottomBar
          buttons={[
            {...button('Cancel order'), plain: true},
            {...button('Request a refund'), plain: true},
            {...button('Extend delivery date'), disabled: true},
            button('Confirm receipt of goods'),
          ]}
        />
      </Example>
      <Example name="发送中；旁边有合计" flush>
        <BottomBar
          buttons={[
            {...button('保存'), plain: true},
            {...button('提交审核'), loading: true},
          ]}
        />
        <BottomBar buttons={[button('去结算')]}>
          <Text>合计：￥1,280.00</Text>
        </BottomBar>
      </Example>
    </>
  );
}
