import {type ReactNode, useState} from 'react';
import {Text, View} from 'react-native';
import {ActionSheet} from '@/components/ActionSheet';
import {ConfirmContext, ContextConfirmModal} from '@/components/ConfirmContext';
import {Dialog} from '@/components/Dialog';
import {Button} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {Example} from '../Example';

export const title = '弹层与对话框';

type OpenedProps = {
  name: string;
  children: (visible: boolean, setVisible: (visible: boolean) => void) => ReactNode;
};

function Opened({name, children}: OpenedProps) {
  const [visible, setVisible] = useState(false);
  return (
    <View style={{marginBottom: 12}}>
      <Button block onPress={() => setVisible(true)}>
        {name}
      </Button>
      {children(visible, setVisible)}
    </View>
  );
}

const SORTS = [
  {name: '价格从低到高', value: 1},
  {name: '信用从高到低', describe: '按店铺信用积分', value: 2},
];

const later = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

export default function PanelExamples() {
  return (
    <>
      <Example name="弹层">
        <Opened name="带标题的弹层">
          {(visible, setVisible) => (
            <Popup useModal visible={visible} title="优惠" onClose={() => setVisible(false)}>
              <Text style={{padding: 16, height: 260}}>满100减10</Text>
            </Popup>
          )}
        </Opened>
        <Opened name="左上角关闭">
          {(visible, setVisible) => (
            <Popup
              useModal
              visible={visible}
              closeIcon="close"
              closeIconPosition="top-left"
              onClose={() => setVisible(false)}
            >
              <Text style={{padding: 16, paddingTop: 56}}>没有标题</Text>
            </Popup>
          )}
        </Opened>
      </Example>
      <Example name="动作面板">
        <Opened name="选择排序">
          {(visible, setVisible) => (
            <ActionSheet
              useModal
              hasLine
              visible={visible}
              title="排序"
              actions={SORTS}
              cancelText="取消"
              onClose={() => setVisible(false)}
            />
          )}
        </Opened>
      </Example>
      <Example name="对话框">
        <Button block onPress={() => Dialog.info({content: '是否清除所有未读消息', onOk: () => later(1500)})}>
          询问
        </Button>
        <View style={{height: 12}} />
        <Button block onPress={() => Dialog.info({content: '请联系商家处理后再提交申请', cancelText: null})}>
          只有一个按钮
        </Button>
        <View style={{height: 12}} />
        <Opened name="由页面控制">
          {(toggle, setToggle) => (
            <ConfirmContext value={{toggle, setToggle, setConfirm: () => setToggle(false)}}>
              <ContextConfirmModal title="请登录后查看" rightText="登录" />
            </ConfirmContext>
          )}
        </Opened>
      </Example>
    </>
  );
}
