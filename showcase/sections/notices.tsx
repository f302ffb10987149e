import {Text, View} from 'react-native';
import {AutoHeightImage} from '@/components/AutoHeightImage';
import {BusinessCard} from '@/components/BusinessCard';
import {Copy} from '@/components/Copy';
import {Indexes} from '@/components/Indexes';
import {NoticeBar} from '@/components/NoticeBar';
import {ShuttleLink} from '@/components/ShuttleLink';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = '通知、店铺与索引';

const LONG = '受天气影响，部分地区的订单将延迟1至2天送达，给您带来不便敬请谅解，如有疑问请联系客服。';
const LANDSCAPE = picture('#2266EE').replace('height%3D%22400%22', 'height%3D%22240%22');
const shop = {id: 1, memberId: 2, name: '良品家居旗舰店', logo: picture('#E7A13C'), creditPoint: 980};

const cities = [
  {key: 'A', title: 'A', items: [{name: '安庆市'}, {name: '安阳市'}, {name: '鞍山市'}]},
  {key: 'B', title: 'B', items: [{name: '北京市'}, {name: '保定市'}, {name: '包头市'}, {name: '蚌埠市'}]},
  {key: 'C', title: 'C', items: [{name: '成都市'}, {name: '重庆市'}, {name: '长沙市'}, {name: '长春市'}]},
  {key: 'D', title: 'D', items: [{name: '大连市'}, {name: '东莞市'}, {name: '德州市'}]},
];

export default function Notices() {
  return (
    <>
      <Example name="通知：短、长而滚动、可关闭、换行" flush>
        <View style={{gap: 8}}>
          <NoticeBar hasArrow>您有一张优惠券即将过期</NoticeBar>
          <NoticeBar closable>{LONG}</NoticeBar>
          <NoticeBar theme="danger" scrollable={false} wrapable icon="infocirlceo">
            {LONG}
          </NoticeBar>
          <NoticeBar scrollable={false}>{LONG}</NoticeBar>
        </View>
      </Example>
      <Example name="复制、跳转">
        <View style={{flexDirection: 'row', justifyContent: 'space-between'}}>
          <Copy text="P20240601" description="订单号 P20240601" />
          <Copy />
          <ShuttleLink describe="查看全部" />
        </View>
      </Example>
      <Example name="店铺">
        <View style={{gap: 16}}>
          <BusinessCard data={{...shop, registerYears: 3}} extra={<Text>进店</Text>} />
          <BusinessCard data={{...shop, name: '已经停止营业但名字特别特别长的一家店铺旗舰店', status: 0}} />
        </View>
      </Example>
      <Example name="高度随图片">
        <AutoHeightImage source={LANDSCAPE} width={150} />
      </Example>
      <Example name="索引" flush>
        <View style={{height: 360}}>
          <Indexes
            list={cities}
            topKey="热"
            renderHeader={() => <Text style={{padding: 16}}>热门城市</Text>}
            renderFooter={() => <Text style={{padding: 16}}>没有更多了</Text>}
          />
        </View>
      </Example>
    </>
  );
}
