import type {RecommendationRow} from '@/api/types/mall';
import {suggestedCard} from '@/components/SuggestedGoods/goodsArea';
import {SuggestedGrid} from '@/components/SuggestedGoods/SuggestedGrid';
import {TitleTabs} from '@/components/TitleTabs';
import {HomeBottomLine} from '@/views/MallHome/HomeBottomLine';
import {RecommendationRows} from '@/views/MallHome/recommendations/RecommendationRows';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Recommendations';

const goods = [1, 2, 3, 4].map(id => ({
  dataType: 1,
  id,
  name: ['天然乳胶枕 成人护颈椎助睡眠枕芯 一对装', '工业轴承', '积分兑换保温杯', '赠品'][id - 1],
  slogan: ['一觉到天亮', '支持定制', '', ''][id - 1],
  min: [12999.5, 0, 1500, 0][id - 1],
  mainPic: picture(['#D8E7E0', '#E7DED8', '#D8DDE7', '#E7D8E2'][id - 1]),
  priceType: id,
  unitName: '件',
  sold: 1280,
  tagList: id === 1 ? ['满300减40', '包邮', '新品'] : [],
}));

const shop = {
  dataType: 2,
  id: 1,
  name: '木林家居旗舰店',
  logo: picture('#E5E7D8'),
  creditPoint: 96,
  registerYears: 5,
  productList: goods.map(({id, name, mainPic, min, priceType}) => ({id, name, mainPic, min, priceType})),
};

const brands = {
  dataType: 3,
  id: 1,
  name: '厨房用品',
  imageUrl: picture('#D8DDE7'),
  brandList: [1, 2, 3, 4].map(id => ({id, name: `${id}`, logoUrl: picture('#E7DED8')})),
};

const news = {
  dataType: 4,
  id: 1,
  title: '新品上市：春季家居用品采购节，全场满减，先到先得，送完为止',
  columnName: '采购指南',
  imageUrl: picture('#E7D8E2'),
  createTime: Date.now() - 7_200_000,
  readCount: 366,
};

export default function RecommendationExamples() {
  return (
    <>
      <Example name="Tabs" flush>
        <TitleTabs
          tabs={[
            {title: '热销榜', explain: '大家都在买'},
            {title: '优选店铺', explain: '品质保证'},
            {title: '资讯'},
          ]}
          isActive={(_tab, position) => position === 0}
          onChoose={() => undefined}
        />
      </Example>
      {[goods, [shop], [brands], [news]].map(rows => (
        <RecommendationRows key={rows[0].dataType} rows={rows as RecommendationRow[]} />
      ))}
      <Example name="Suggested goods" flush>
        <SuggestedGrid
          goods={goods.map(({tagList, ...row}) =>
            suggestedCard({...row, price: row.min, storeId: 1, memberId: 1, memberRoleId: 1}, tagList),
          )}
        />
      </Example>
      <HomeBottomLine />
    </>
  );
}
