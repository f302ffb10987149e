import {useState} from 'react';
import {Text, TextInput, View} from 'react-native';
import {ActionSheet} from '@/components/ActionSheet';
import {BottomBar} from '@/components/BottomBar';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {ConfirmContext, ContextConfirmModal} from '@/components/ConfirmContext';
import {Dialog} from '@/components/Dialog';
import {SidePanel} from '@/components/GoodsList/FilterDrawer/SidePanel';
import {Button} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {SheetHead} from '@/components/SheetHead';
import {ReasonPopup} from '@/views/Orders/actions/ReasonPopup';
import {Example} from '../Example';
import {Opened} from '../Opened';

export const title = '弹层与对话框';

const SORTS = [
  {name: '价格从低到高', value: 1},
  {name: '信用从高到低', describe: '按店铺信用积分', value: 2},
];

const WAYS = [
  {id: 1, name: '支付宝', group: '线上支付'},
  {id: 4, name: '余额支付', group: '线上支付', extra: '可用 ￥ 12,000.00'},
  {id: 5, name: '线下支付，线上确认', group: '其他支付', about: '转账后上传凭证，商家确认到账后发货'},
  {id: 6, name: '授信支付', group: '其他支付', refusal: '授信额度不足'},
];
const BANKS = Array.from({length: 40}, (_, index) => `第${index + 1}家银行股份有限公司`);
const REASONS = ['价格有点贵', '规格/型号/数量拍错', '收货地址拍错', '选错支付方式', '不想买了'];
const LONG = '请在提交前仔细核对收货地址、发票抬头和付款方式，提交后商家会立即备货。'.repeat(30);

const later = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

function PayWays({visible, onClose}: {visible: boolean; onClose: () => void}) {
  const [way, setWay] = useState(WAYS[0]);
  return (
    <ChoiceSheet
      visible={visible}
      title="选择支付方式"
      of={WAYS}
      option={({id, name, group, extra, about, refusal}) => ({
        value: id,
        label: name,
        group,
        extra,
        describe: about,
        disabled: Boolean(refusal),
        helper: refusal,
      })}
      value={way.id}
      confirmText="确定"
      onChoose={setWay}
      onClose={onClose}
    />
  );
}

export default function PanelExamples() {
  return (
    <>
      <Example name="弹层">
        <Opened name="带标题的弹层">
          {(visible, close) => (
            <Popup useModal visible={visible} title="优惠" onClose={close}>
              <Text style={{padding: 16, height: 260}}>满100减10</Text>
            </Popup>
          )}
        </Opened>
        <Opened name="左上角关闭">
          {(visible, close) => (
            <Popup useModal visible={visible} closeIcon="close" closeIconPosition="top-left" onClose={close}>
              <Text style={{padding: 16, paddingTop: 56}}>没有标题</Text>
            </Popup>
          )}
        </Opened>
      </Example>
      <Example name="内容比屏幕高的弹层">
        <Opened name="标题和按钮不动">
          {(visible, close) => (
            <Popup
              useModal
              visible={visible}
              title="服务条款"
              onClose={close}
              footer={
                <BottomBar
                  buttons={[
                    {label: '不同意', plain: true, onPress: close},
                    {label: '同意', onPress: close},
                  ]}
                />
              }
            >
              <Text style={{padding: 16, lineHeight: 22}}>{LONG}</Text>
              <TextInput placeholder="备注" style={{margin: 16, padding: 12, backgroundColor: '#F7F8FA'}} />
            </Popup>
          )}
        </Opened>
        <Opened name="取消、标题、确定">
          {(visible, close) => (
            <Popup
              useModal
              visible={visible}
              onClose={close}
              head={<SheetHead title="选择地区" onCancel={close} onConfirm={close} />}
            >
              <Text style={{padding: 16, height: 200}}>浙江省</Text>
            </Popup>
          )}
        </Opened>
      </Example>
      <Example name="从右侧滑出">
        <Opened name="筛选">
          {(visible, close) => (
            <SidePanel visible={visible} onClose={close}>
              <Text style={{padding: 16}}>价格、品牌、发货地</Text>
            </SidePanel>
          )}
        </Opened>
      </Example>
      <Example name="从一列中选一个">
        <Opened name="用按钮确定">{(visible, close) => <PayWays visible={visible} onClose={close} />}</Opened>
        <Opened name="一点就选">
          {(visible, close) => (
            <ChoiceSheet
              visible={visible}
              title="请选择银行"
              of={BANKS}
              option={name => ({value: name, label: name})}
              onChoose={() => {}}
              onClose={close}
            />
          )}
        </Opened>
        <Opened name="询问原因">
          {(visible, close) => (
            <ReasonPopup
              visible={visible}
              title="取消订单"
              reasons={REASONS}
              cancelText="我再想想"
              confirmText="确定取消"
              onClose={close}
              onConfirm={async () => {
                await later(1500);
                close();
              }}
            />
          )}
        </Opened>
      </Example>
      <Example name="动作面板">
        <Opened name="选择排序">
          {(visible, close) => (
            <ActionSheet
              useModal
              hasLine
              visible={visible}
              title="排序"
              actions={SORTS}
              cancelText="取消"
              onClose={close}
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
        <Button block onPress={() => Dialog.info({title: '交易规则', content: LONG})}>
          很长的说明
        </Button>
        <View style={{height: 12}} />
        <Opened name="由页面控制，文字很长">
          {(toggle, close) => (
            <ConfirmContext value={{toggle, setToggle: close, setConfirm: () => later(1500).then(close)}}>
              <ContextConfirmModal title={LONG} />
            </ConfirmContext>
          )}
        </Opened>
        <Opened name="由页面控制">
          {(toggle, close) => (
            <ConfirmContext value={{toggle, setToggle: close, setConfirm: close}}>
              <ContextConfirmModal title="请登录后查看" rightText="登录" />
            </ConfirmContext>
          )}
        </Opened>
      </Example>
    </>
  );
}
