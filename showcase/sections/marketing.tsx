import {MARKETING_TYPE_LIST, MarketingCard, type MarketingGoodsItem} from '@/components/MarketingCard';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Marketing cards';

const COLOURS = ['#D8E7E0', '#E7DED8', '#D8DDE7', '#E7D8E2', '#E5E7D8'];
const NAMES = [
  '天然乳胶枕 成人护颈椎助睡眠枕芯 一对装',
  '保温杯',
  '不锈钢炒锅',
  '无线蓝牙耳机 降噪',
  '羊毛地毯',
];

const goods: MarketingGoodsItem[] = NAMES.map((name, index) => ({
  id: index + 1,
  productId: index + 1,
  productName: name,
  title: name,
  img: picture(COLOURS[index]),
  info: index % 2 ? '直降20%' : '满500打9折再减',
  tags: ['新品', '包邮'],
  discountPrice: `${['1,199', '47', '129', '0', '88,888'][index]}.50`,
  originalPrice: `${['1,599', '59', '199', '9', '99,999'][index]}.00`,
}));

const companions = goods.slice(1).map(({id, productId, img = ''}) => ({
  id,
  productId,
  productImgUrl: img,
  price: 25.5 * id,
  num: id % 3,
}));

const groups = [1, 2].map(groupNo => ({
  groupNo,
  groupPrice: 199 * groupNo,
  limitValue: 2 * groupNo,
  goodsSubsidiaryGroupDetailsList: companions.slice(0, groupNo * 2),
}));

const coupons = [200, 500].map(limitValue => ({
  limitValue,
  list: [
    {id: 1, num: 2, denomination: 20, useConditionMoney: 199, typeName: '平台通用券'},
    {id: 2, num: 1, denomination: 100, useConditionMoney: 999, typeName: ''},
  ],
}));

const offer = {...goods[0], buy: 128, goodsSubsidiaryGroupList: groups};

const gifts: Record<number, MarketingGoodsItem[]> = {
  8: [{...goods[1], childType: 'goods', detail: {...goods[1], goodsSubsidiaryGroupList: groups}}],
  9: [{...goods[2], childType: 'coupons', detail: {...goods[2], giveCouponList: coupons}}],
};

export default function MarketingExamples() {
  return (
    <>
      <Example name="Every kind" flush>
        {MARKETING_TYPE_LIST.map(({type}) => (
          <MarketingCard key={type} type={type} details={type === 18 ? offer : (gifts[type] ?? goods)} />
        ))}
      </Example>
      <Example name="Of a self-operated mall, on its way, without goods" flush>
        <MarketingCard type={2} layoutType="own" details={goods} explain="全场直降，限时三天，先到先得" />
        <MarketingCard type={12} isLoading />
        <MarketingCard type={5} layoutType="own" details={[]} />
      </Example>
      <Example name="Of a shop" flush>
        <MarketingCard type={4} layoutType="shop" color="#DBD3FF" details={goods.slice(0, 2)} />
        <MarketingCard type={13} layoutType="shop" details={goods.slice(0, 2)} />
      </Example>
    </>
  );
}
