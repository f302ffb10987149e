import {View} from 'react-native';
import {type CategoryBranch, CategoryTree} from '@/components/CategoryTree';
import {Equity, MembershipBanner} from '@/components/Membership';
import {LevelStrip} from '@/components/Membership/LevelStrip';
import {ShopStars} from '@/components/ShopItem';
import type {LoadedAnswer} from '@/services/useLoaded';
import {Example} from '../Example';

export const title = '店铺与会员';

const answer = (phase: 'loading' | 'ready', data?: CategoryBranch[]): LoadedAnswer<CategoryBranch[]> => ({
  phase,
  data,
  reload: async () => undefined,
});

const CATEGORIES: CategoryBranch[] = [
  {
    id: 1,
    name: '家用电器',
    children: [
      {id: 11, name: '厨房电器', children: ['电热水壶', '电饭煲', '咖啡机'].map((name, id) => ({id, name}))},
      {id: 12, name: '生活电器'},
    ],
  },
  {id: 2, name: '办公文具', children: []},
];

const RIGHTS = [
  {rightTypeEnum: 1, name: '会员价', parameter: '5%', remark: '购买店内商品享受会员折扣'},
  {rightTypeEnum: 2, name: '交易返现', parameter: '1%', remark: '订单完成后按实付金额返现'},
  {rightTypeEnum: 3, name: '积分加倍', parameter: '1.5倍', remark: '每消费1元累积积分，可兑换礼品'},
  {rightTypeEnum: 9, name: '生日礼', parameter: '1份', remark: '生日当月领取'},
];

const level = (number: number, levelTag: string, nextLevelTag: string) => ({
  level: number,
  levelTag,
  nextLevelTag,
  score: 1860,
  nextScore: nextLevelTag ? 3000 : 0,
  sumReturnMoney: 0,
  currentPoint: 0,
  rights: [],
});

const Box = ({children}: {children: React.ReactNode}) => (
  <View style={{height: 320, overflow: 'hidden'}}>{children}</View>
);

export default function ShopExamples() {
  return (
    <>
      <Example name="分类：图片、标签、加载中">
        <View style={{gap: 12}}>
          <Box>
            <CategoryTree of={answer('ready', CATEGORIES)} onOpen={() => undefined} />
          </Box>
          <Box>
            <CategoryTree look="tags" of={answer('ready', CATEGORIES)} onOpen={() => undefined} />
          </Box>
          <Box>
            <CategoryTree of={answer('loading')} onOpen={() => undefined} />
          </Box>
        </View>
      </Example>
      <Example name="会员等级：最低、居中、最高">
        <View style={{gap: 12}}>
          <LevelStrip info={level(1, '铜牌会员', '银牌会员')} />
          <LevelStrip info={level(3, '金牌会员', '铂金会员')} />
          <LevelStrip info={level(5, '黑金会员', '')} />
        </View>
      </Example>
      <Example name="权益：列表、宫格">
        <View style={{gap: 12}}>
          <Equity powerInfoEquity={RIGHTS} needIllustrate />
          <Equity isRow cardTitle="" centerTitle="尊享特权" powerInfoEquity={RIGHTS} />
        </View>
      </Example>
      <Example name="会员横幅、店铺评分">
        <View style={{gap: 12}}>
          <MembershipBanner />
          <ShopStars average={4.6} size={16} />
          <ShopStars />
        </View>
      </Example>
    </>
  );
}
