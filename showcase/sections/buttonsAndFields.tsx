import {Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Badge} from '@/components/Badge';
import {Descriptions, DescriptionsItem} from '@/components/Descriptions';
import {FlatTabs} from '@/components/FlatTabs';
import {SwitchListButton, useSwitchListChange} from '@/components/SwitchListButton';
import {Example} from '../Example';

export const title = '按钮、状态与字段';

const row = {flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center'} as const;

export default function ButtonsAndFields() {
  const {listType, next} = useSwitchListChange();
  return (
    <>
      <Example name="切换列表的样式">
        <SwitchListButton type={listType} onSwitch={next} />
      </Example>
      <Example name="按钮：类型">
        <View style={row}>
          <AppButton>默认</AppButton>
          <AppButton type="primary">提交</AppButton>
          <AppButton type="elegant">再次购买</AppButton>
          <AppButton type="pure">更多</AppButton>
        </View>
      </Example>
      <Example name="按钮：大小、圆角、描边">
        <View style={row}>
          <AppButton size="small" round>
            查看物流
          </AppButton>
          <AppButton size="small" type="primary" round plain>
            确认收货
          </AppButton>
          <AppButton size="large" type="primary" round>
            立即开通
          </AppButton>
        </View>
      </Example>
      <Example name="按钮：进行中、不可用、通栏">
        <View style={{gap: 8}}>
          <View style={row}>
            <AppButton loading>提交中</AppButton>
            <AppButton type="primary" loading>
              提交中
            </AppButton>
            <AppButton type="primary" disabled>
              不可用
            </AppButton>
          </View>
          <AppButton type="primary" block>
            通栏按钮
          </AppButton>
        </View>
      </Example>
      <Example name="状态">
        <View style={{...row, gap: 16}}>
          <Badge color="blue" text="待审核" />
          <Badge color="green" text="已完成" />
          <Badge color="orange" text="待付款" />
          <Badge color="red" text="不通过" />
          <Badge color="violet" text="退款中" />
          <Badge color="yellow" text="待发货" />
          <Badge color="gray" text="已关闭" />
          <Badge color="purple" text="自定义" />
        </View>
      </Example>
      <Example name="字段：两列、标签同宽">
        <Descriptions title="订单信息" colon="：" labelWidth={60}>
          <DescriptionsItem label="订单编号">P20240601</DescriptionsItem>
          <DescriptionsItem label="状态">
            <Badge color="orange" text="待付款" />
          </DescriptionsItem>
          <DescriptionsItem label="供应会员" numberOfLines={1}>
            杭州市余杭区良渚文化村家居用品有限公司
          </DescriptionsItem>
          <DescriptionsItem label="金额">￥1,280.00</DescriptionsItem>
        </Descriptions>
      </Example>
      <Example name="字段：一列、单独一项">
        <Descriptions column={1} colon="：">
          <DescriptionsItem label="收货地址">
            浙江省杭州市西湖区文三路90号东部软件园科技大厦A座1201室
          </DescriptionsItem>
        </Descriptions>
        <View style={{flexDirection: 'row', justifyContent: 'space-between'}}>
          <DescriptionsItem label="数量">12件</DescriptionsItem>
          <DescriptionsItem label="合计">￥99.00</DescriptionsItem>
        </View>
      </Example>
      <Example name="标签页" flush>
        <FlatTabs>
          <FlatTabs.Item title="评价内容" activeKey={0}>
            <Text>评价内容的面板</Text>
          </FlatTabs.Item>
          <FlatTabs.Item title="售后记录" activeKey={1}>
            <Text>售后记录的面板</Text>
          </FlatTabs.Item>
          <FlatTabs.Item title="物流" activeKey={2}>
            <Text>物流的面板</Text>
          </FlatTabs.Item>
        </FlatTabs>
      </Example>
    </>
  );
}
