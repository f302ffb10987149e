import {Text, View} from 'react-native';
import {AsPageHeader} from '@/components/AsPageHeader';
import {BottomBar} from '@/components/BottomBar';
import {DocumentStates} from '@/components/DocumentStates';
import {Header} from '@/components/Header';
import {FieldRows, InfoList} from '@/components/InfoList';
import {List, Toast} from '@/components/kit';
import {ParcelCard} from '@/components/ParcelCard';
import {PartnerLine} from '@/components/PartnerLine';
import {Radio, RadioButton} from '@/components/Radio';
import {SectionCard} from '@/components/SectionCard';
import {Example} from '../Example';

export const title = '单据';

const address = '浙江省杭州市西湖区文三路90号东部软件园科技大厦A座1201室 王小明 13800138000';

export default function Documents() {
  return (
    <>
      <Example name="售后页面" flush>
        <View style={{height: 420}}>
          <AsPageHeader title="待确认退货发货" extra="此订单包含 2 个物流单">
            <SectionCard title="退货单据" extra="退货批次：第二批，共三批，其余两批已由供应商确认收货">
              <FieldRows
                rows={[
                  ['申请单号', 7301],
                  ['Name of the purchasing member', address],
                ]}
              />
            </SectionCard>
            <InfoList
              dataSource={[
                {label: '基本信息', isTitle: true},
                {label: '订单编号', extra: 'P20240601', isCopy: true},
                {label: '供应会员', extra: ''},
                {label: '收货地址', extra: address},
                {label: 'Name of the purchasing member', extra: 'Hangzhou Liangzhu Household Goods'},
                {label: '说明', flexDirection: true, extra: <Text>请在三天内寄出</Text>},
              ]}
            />
          </AsPageHeader>
          <BottomBar buttons={[{label: '确认退货发货', onPress: () => Toast.show('已发货')}]} />
        </View>
      </Example>
      <Example name="订单与售后的卡片">
        <View style={{gap: 12}}>
          <PartnerLine name="广州衣木服饰有限公司" state="待提交订单" />
          <PartnerLine name="杭州墨与白文化用品有限公司" state="Pending review by the second level" />
          <DocumentStates
            outer={{name: '待确认报价单', color: '#FF991F', ground: '#FFF1E1'}}
            inner={{name: '待提交审核'}}
          />
          <ParcelCard
            isChosen
            number="FH7602"
            state="已确认回单"
            carrier="德邦快递"
            way={{name: '发货信息', open: () => Toast.show('发货信息')}}
          />
          <ParcelCard
            isChosen={false}
            state="待发货"
            way={{name: '发货信息', open: () => Toast.show('发货信息')}}
          />
        </View>
      </Example>
      <Example name="页头中的分段；两个列表上下排列" flush>
        <Header
          extraText="全部已读"
          title={
            <Radio.Group value={1}>
              <RadioButton value={1}>交易</RadioButton>
              <RadioButton value={2}>售后</RadioButton>
            </Radio.Group>
          }
        />
        <List dataSource={[{label: '商品总额', extra: '￥1,280.00'}]} />
        <List dataSource={[{label: '运费', extra: '￥12.00'}]} />
      </Example>
    </>
  );
}
