import {useState} from 'react';
import {
  Button,
  Card,
  Icons,
  Image,
  List,
  ListItem,
  Rating,
  SideSlip,
  Spinner,
  Steps,
  Tabs,
  Tag,
  Text,
  TimeLine,
  Toast,
  View,
} from '@/components/kit';
import {glyphs} from '@/components/kit/Icons/glyphs';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Kit: elements';

const unusable = '不可用';

const gap = {gap: 12, flexWrap: 'wrap', alignItems: 'center'} as const;

function Pictures() {
  return (
    <Example name="Image: sizes, rounded, without an address">
      <View style={gap}>
        <Image source={{uri: picture('#D8E7E0')}} width={40} height={40} />
        <Image source={{uri: picture('#E7DED8')}} width={80} height={60} borderRadius={8} />
        <Image source={{uri: ''}} width={40} height={40} style={{backgroundColor: '#F4F5F7'}} />
      </View>
    </Example>
  );
}

function Buttons() {
  return (
    <>
      <Example name="Button: types">
        <View style={gap}>
          <Button>提交订单</Button>
          <Button type="info">联系客服</Button>
          <Button type="danger">删除</Button>
          <Button type="warning">提醒发货</Button>
          <Button type="basic">取消</Button>
        </View>
      </Example>
      <Example name="Button: outlined, rounded, disabled">
        <View style={gap}>
          <Button bordered>再次购买</Button>
          <Button bordered rounded type="basic">
            查看物流
          </Button>
          <Button rounded>去支付</Button>
          <Button disabled>已售罄</Button>
          <Button disabled type="basic">
            取消
          </Button>
          <Button disabled bordered>
            已领取
          </Button>
        </View>
      </Example>
      <Example name="Button: block">
        <Button block rounded onPress={() => Toast.show('已提交')}>
          确认收货
        </Button>
      </Example>
      <Example name="Toast">
        <View style={gap}>
          <Button type="info" onPress={() => Toast.show('网络超时', {duration: 0})}>
            短消息
          </Button>
          <Button type="info" onPress={() => Toast.showCenter('支付密码已修改，请重新登录')}>
            居中消息
          </Button>
        </View>
      </Example>
    </>
  );
}

function Glyphs() {
  return (
    <Example name="Icons">
      <View style={gap}>
        {Object.entries(glyphs).flatMap(([type, names]) =>
          type === 'Entypo'
            ? []
            : Object.keys(names).map(name => (
                <Icons key={type + name} {...({type, name} as {name: 'check'})} size={24} />
              )),
        )}
      </View>
    </Example>
  );
}

function Sequences() {
  const [score, setScore] = useState(2);
  return (
    <>
      <Example name="Steps">
        <Steps
          activeKey={2}
          dataSource={['提交申请', '平台审核', '签署协议', '完成'].map(content => ({content}))}
        />
      </Example>
      <Example name="Steps: check marks">
        <Steps
          type="icon"
          activeKey={1}
          dataSource={['提交申请', '平台审核', '完成'].map(content => ({content}))}
        />
      </Example>
      <Example name="Steps.StepCircle">
        <Steps.StepCircle labels={['填写资料', '实名认证', '绑定银行卡', '完成']} currentPosition={1} />
      </Example>
      <Example name="TimeLine">
        <TimeLine
          current={0}
          dataSource={[
            {title: '已签收', time: '2024-03-05 18:20', content: '您的快件已由本人签收，感谢使用'},
            {title: '派送中', time: '2024-03-05 09:07', content: '快递员正在派送，请保持电话畅通'},
            {title: '已揽收', time: '2024-03-04 20:11', content: '杭州转运中心'},
          ]}
        />
      </Example>
      <Example name="Rating">
        <Rating value={score} onChange={setScore} size={28} />
      </Example>
      <Example name="Rating: read-only">
        <Rating value={3} disabled size={16} />
      </Example>
    </>
  );
}

function Rows() {
  return (
    <>
      <Example name="List" flush>
        <List
          dataSource={[
            {label: '收货信息', isTitle: true, extra: '编辑', onPress: () => Toast.show('编辑')},
            {label: '配送方式', desc: '满 99 元包邮', extra: '物流'},
            {label: '发票', extra: '不开发票', imageNode: <Icons name="paperclip" size={18} />},
          ]}
        />
      </Example>
      <Example name="ListItem" flush>
        <ListItem bottomDivider onPress={() => Toast.show('地址')}>
          <Icons name="enviromento" size={20} />
          <ListItem.ListContent>
            <Text tags="h5">收货地址</Text>
          </ListItem.ListContent>
          <Icons name="right" size={14} />
        </ListItem>
        <ListItem disabled disabledStyle={{opacity: 0.4}}>
          <ListItem.ListTitle>{unusable}</ListItem.ListTitle>
        </ListItem>
      </Example>
      <Example name="SideSlip.SideSlipRadius">
        <SideSlip.SideSlipRadius
          height={72}
          bgColor="#F7F8FA"
          renderRightActions={() => (
            <Button type="danger" style={{height: 72, borderRadius: 0}}>
              删除
            </Button>
          )}
        >
          <Text tags="h5">向左滑动</Text>
        </SideSlip.SideSlipRadius>
      </Example>
      <Example name="Card, Tag, Spinner">
        <Card style={{...gap, backgroundColor: '#F7F8FA', paddingVertical: 12}}>
          <Tag type="red">秒杀</Tag>
          <Tag type="green">包邮</Tag>
          <Tag type="blue">拼团</Tag>
          <Tag type="orange">满减</Tag>
          <Tag type="violet">预售</Tag>
          <Tag type="yellow">会员</Tag>
          <Tag>普通</Tag>
          <Spinner />
        </Card>
      </Example>
    </>
  );
}

function TabExamples() {
  const tabs = (titles: string[]) =>
    titles.map((label, position) => (
      <Tabs.TabItem key={label} activeKey={String(position)} title={label}>
        <Text tags="h5" style={{padding: 16}}>
          {label}
        </Text>
      </Tabs.TabItem>
    ));
  return (
    <>
      <Example name="Tabs" flush>
        <Tabs defaultIndex={1}>{tabs(['全部', '待付款', '待收货'])}</Tabs>
      </Example>
      <Example name="Tabs: more than fit" flush>
        <Tabs>{tabs(['全部订单', '待付款', '待发货', '待收货', '待评价', '退款与售后', '已完成'])}</Tabs>
      </Example>
    </>
  );
}

export default function KitExamples() {
  return (
    <>
      <Buttons />
      <Pictures />
      <TabExamples />
      <Rows />
      <Sequences />
      <Glyphs />
    </>
  );
}
