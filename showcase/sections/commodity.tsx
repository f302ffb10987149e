import {StyleSheet, Text, View} from 'react-native';
import {Commodity, CommodityList, SimpleCommodity} from '@/components/Commodity';
import {Toast} from '@/components/kit';
import {PictureCard} from '@/components/PictureCard';
import {PointsGoodsCard} from '@/components/PointsGoodsCard';
import {Price, PriceText} from '@/components/Price';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Goods and prices';

const goods = [
  {
    id: 1001,
    name: '天然乳胶枕 成人护颈椎助睡眠枕芯 一对装',
    image: picture('#D8E7E0'),
    price: 299,
    discount: 199.5,
    sale: 1280,
    tags: [{name: '新品', type: 'danger' as const}, {name: '包邮'}],
  },
  {id: 1002, name: '保温杯', image: picture('#E7DED8'), price: 59, sale: 3},
  {
    id: 1003,
    name: 'A cup that keeps the tea warm for eighteen hours and more',
    price: 1288888.5,
    discount: 999999,
  },
];

export default function CommodityExamples() {
  return (
    <>
      <Example name="Prices">
        <View style={styles.prices}>
          <Price price={12} />
          <Price price={20} discount={15.5} />
          <PriceText amount="1,234.50" former="1,500.00" size={16} stacked />
          <PriceText amount={99} decimals="texts" />
        </View>
      </Example>
      <Example name="Rows" flush>
        <View style={styles.ground}>
          <CommodityList dataSource={goods} onClick={(item, place) => Toast.show(`${item.id} ${place}`)} />
          <Commodity
            {...goods[0]}
            mode="horizontal"
            showBtn={false}
            topLabel={<Text style={styles.badge}>主要商品</Text>}
          />
        </View>
      </Example>
      <Example name="Grid" flush>
        <View style={styles.ground}>
          <CommodityList
            theme={1}
            dataSource={goods}
            onClick={(item, place) => Toast.show(`${item.id} ${place}`)}
          />
        </View>
      </Example>
      <Example name="A picture at the left" flush>
        <PictureCard picture={picture('#E7DDD8')} width={80} name="保温杯">
          <Text>已评价</Text>
        </PictureCard>
      </Example>
      <Example name="For points" flush>
        <View style={styles.ground}>
          <PointsGoodsCard
            goods={{
              id: 5001,
              name: '天然乳胶枕 成人护颈椎助睡眠枕芯 一对装',
              mainPic: picture('#D8E7E0'),
              min: 2990,
              priceType: 3,
              unitName: '对',
              sold: 120,
              stockCount: 300,
              storeId: 501,
              memberId: 4001,
              memberRoleId: 4201,
            }}
          />
        </View>
      </Example>
      <Example name="Small tile">
        <View style={styles.small}>
          <SimpleCommodity
            productName="保温杯 500ml 不锈钢"
            productImage={picture('#E7DED8')}
            tags={['赠品']}
          />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  prices: {flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'center'},
  ground: {backgroundColor: '#F4F5F7', padding: 8},
  badge: {
    fontSize: 10,
    color: '#FFFFFF',
    backgroundColor: '#EF3346',
    paddingHorizontal: 4,
    paddingVertical: 2,
  },
  small: {width: 110},
});
