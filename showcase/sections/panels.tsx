import {type ReactNode, useState} from 'react';
import {Text, View} from 'react-native';
import {Dialog} from '@/components/Dialog';
import {Button} from '@/components/kit/Button';
import {Popup} from '@/components/Popup';
import {Example} from '../Example';

export const title = 'Panels and dialogs';

function Opened({
  name,
  children,
}: {
  name: string;
  children: (visible: boolean, close: () => void) => ReactNode;
}) {
  const [visible, setVisible] = useState(false);
  return (
    <View style={{marginBottom: 12}}>
      <Button block onPress={() => setVisible(true)}>
        {name}
      </Button>
      {children(visible, () => setVisible(false))}
    </View>
  );
}

const later = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

export default function PanelExamples() {
  return (
    <>
      <Example name="Popup">
        <Opened name="With a title">
          {(visible, close) => (
            <Popup useModal visible={visible} title="优惠" onClose={close}>
              <Text style={{padding: 16, height: 260}}>满100减10</Text>
            </Popup>
          )}
        </Opened>
        <Opened name="Small cross at the left">
          {(visible, close) => (
            <Popup useModal visible={visible} closeIcon="close" closeIconPosition="top-left" onClose={close}>
              <Text style={{padding: 16, paddingTop: 56}}>没有标题</Text>
            </Popup>
          )}
        </Opened>
      </Example>
      <Example name="Dialog">
        <Button block onPress={() => Dialog.info({content: '是否清除所有未读消息', onOk: () => later(1500)})}>
          Question
        </Button>
        <View style={{height: 12}} />
        <Button block onPress={() => Dialog.info({content: '请联系商家处理后再提交申请', cancelText: null})}>
          One button
        </Button>
      </Example>
    </>
  );
}
