import {Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Grid, GridItem} from '@/components/Grid';
import {NewsCard} from '@/components/NewsCard';
import {Progress} from '@/components/Progress';
import {ReasonPage} from '@/components/ReasonPage';
import {ScrollTabs} from '@/components/ScrollTabs';
import {SectionCard} from '@/components/SectionCard';
import {SectionSkeleton} from '@/components/SectionSkeleton';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {Statistic} from '@/components/Statistic';
import {TagLabel} from '@/components/TagLabel';
import {VideoPlayer} from '@/components/VideoPlayer';
import {successWith} from '@/services/request';
import {LineChart} from '@/views/Goods/ProductPage/priceHistory/LineChart';
import {Example} from '../Example';
import {Opened} from '../Opened';
import {picture} from '../picture';

export const title = '展示';

const row = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8} as const;
const TYPES = ['default', 'primary', 'danger', 'success', 'warning', 'purple'] as const;
const pane = (name: string) => (
  <ScrollTabs.TabPane key={name} tab={name}>
    <Text style={{padding: 16}}>{name}的内容</Text>
  </ScrollTabs.TabPane>
);

export default function DisplayExamples() {
  return (
    <>
      <Example name="标签">
        <View style={row}>
          {TYPES.map(type => (
            <TagLabel key={type} type={type} name="新品" />
          ))}
        </View>
        <View style={[row, {marginTop: 8}]}>
          {TYPES.map(type => (
            <TagLabel key={type} type={type} name="新品" mode="inner" />
          ))}
          <TagLabel name="满减" mode="inner" color="#EF3346" innerTextColor="#FFF" round />
        </View>
      </Example>
      <Example name="进度">
        <Progress percent={30} />
        <Progress
          percent={[80, 35]}
          strokeColor={['#9CDDD3', '#00A98F']}
          strokeWidth={16}
          innerText="已付款"
        />
        <View style={[row, {marginTop: 12, gap: 24}]}>
          <Progress type="circle" percent={25} />
          <Progress type="semicircle" percent={50} />
          <Progress type="circle" percent={100} width={50} />
        </View>
      </Example>
      <Example name="数值">
        <View style={[row, {gap: 40}]}>
          <Statistic title="账户余额" value="1,234.56" prefix={<Text>￥</Text>} />
          <Statistic title="积分" value={880} suffix={<Text>分</Text>} />
        </View>
      </Example>
      <Example name="宫格" flush>
        <Grid column={4}>
          <Grid.Item icon="wechat" title="待付款" onClick={() => {}} />
          <Grid.Item icon="tago" title="待发货" />
          {null}
          <Grid.Item icon="message1" title="待评价" />
          <Grid.Item title="售后" />
          <GridItem>自定内容</GridItem>
        </Grid>
      </Example>
      <Example name="单元格" flush>
        <Cell>
          <CellItem title="收货人" value="张三" />
          <CellItem
            title="收货地址"
            value="浙江省杭州市西湖区文三路一百号创业大厦三楼三零一室"
            hasArrow
            clickable
          />
          <CellItem icon="enviromento" title="配送" value={3} label="预计明天送达" />
          {null}
        </Cell>
      </Example>
      <Example name="卡片" flush>
        <View style={{padding: 12, backgroundColor: '#F4F5F7'}}>
          <SectionCard
            title="订单信息"
            ribbon
            extra="查看全部"
            outerTitle="2026年12月31日"
            onHeaderClick={() => {}}
          >
            内容
          </SectionCard>
        </View>
      </Example>
      <Example name="标签页：均分、可滚动" flush>
        <View style={{height: 100}}>
          <ScrollTabs>{['全部', '待付款', '已完成'].map(pane)}</ScrollTabs>
        </View>
        <View style={{height: 100}}>
          <ScrollTabs activeKey="退款中">
            {['全部订单', '待付款', '待发货', '待收货', '退款中', '已完成', '已取消'].map(pane)}
          </ScrollTabs>
        </View>
      </Example>
      <Example name="折线图：按住可读数">
        <LineChart
          height={200}
          unit="单价(个)"
          points={[45, 45, 47.3, 47.3, 46, 45].map((value, day) => ({label: `5-${day + 1}`, value}))}
          tip={({label, value}) => `${label}\n${value}`}
        />
      </Example>
      <Example name="资讯" flush>
        <NewsCard
          title="新品上市：春季家居用品采购节，全场满减，先到先得，送完为止"
          picture={picture('#E7D8E2')}
          pictureWidth={120}
          onPress={() => {}}
        >
          <Text>采购指南</Text>
        </NewsCard>
        <NewsCard title="没有图片的资讯" pictureWidth={120} onPress={() => {}}>
          <Text>2小时前</Text>
        </NewsCard>
        <NewsCard
          title="已下架的资讯"
          picture={picture('#D8DDE7')}
          pictureWidth={120}
          cover="已下架"
          onPress={() => {}}
        >
          <Text>昨天</Text>
        </NewsCard>
      </Example>
      <Example name="影片" flush>
        <VideoPlayer source="https://example.com/film.mp4" width={375} height={200} />
      </Example>
      <Example name="询问原因的页面">
        <Opened name="审核不通过">
          {(visible, close) =>
            visible && (
              <ReasonPage
                title="审核不通过"
                placeholder="请输入原因"
                missing="请输入原因"
                maxLength={60}
                send={async () => successWith(null)}
                success="已驳回"
                next={close}
              />
            )
          }
        </Opened>
      </Example>
      <Example name="骨架" flush>
        <SectionSkeleton loading type="banner" />
        <SectionSkeleton loading type="quickNav" />
        <SectionSkeleton loading type="channelCommodity" />
        <SkeletonBlock.Card row={2} />
      </Example>
    </>
  );
}
