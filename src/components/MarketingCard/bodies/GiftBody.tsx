import {LinearGradient} from 'expo-linear-gradient';
import {ScrollView, Text, useWindowDimensions, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {NearScreen} from '@/components/NearScreen';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {science, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {MarketingGoodsItem} from '../types';
import {DetailRow} from './DetailRow';
import {GiftCoupon} from './GiftCoupon';
import {GoodsTile} from './GoodsTile';
import {GroupTabs} from './GroupTabs';
import createStyles from './styles';

const SOLID_RED = [science.colors.promotion, science.colors.promotion] as const;

/** Goods that bring a gift once enough of them are bought, each with its gifts by threshold. */
export function GiftBody({details}: {details: MarketingGoodsItem[]}) {
  return details.map((goods, position) => {
    const isGoods = goods.childType === 'goods';
    return (
      <NearScreen key={goods.id ?? position} height={isGoods ? 380 : 270}>
        {isGoods ? <GivingGoods goods={goods} /> : <GivingCoupons goods={goods} />}
      </NearScreen>
    );
  });
}

function GivingGoods({goods: {productId, detail = {}}}: {goods: MarketingGoodsItem}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const width = Math.floor((useWindowDimensions().width - 76) / 3);
  return (
    <View style={styles.offer}>
      <DetailRow
        goods={detail}
        tag={formatMessage({id: 'components.marketingCard.giveContainerItem.tag'})}
        tagColor={SOLID_RED}
        pictureSize={96}
      >
        <FrameText style={styles.roundNote}>
          {formatMessage({id: 'components.marketingCard.giveContainerItem.leftTag.1'})}
        </FrameText>
      </DetailRow>
      <GroupTabs
        isUnderlined
        groups={detail.goodsSubsidiaryGroupList}
        titleOf={({limitValue}) =>
          formatMessage({
            id: 'components.marketingCard.giveContainerItem.returnTitle.1',
            data: limitValue,
          })
        }
      >
        {({goodsSubsidiaryGroupDetailsList}) => {
          const gifts = goodsSubsidiaryGroupDetailsList ?? [];
          const hasCounts = gifts.some(({num}) => num > 1);
          return (
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.gifts}
            >
              {gifts.map(gift => (
                <GoodsTile
                  key={gift.id}
                  disable
                  width={width}
                  img={gift.productImgUrl}
                  productName={gift.productName}
                  num={hasCounts ? gift.num : 0}
                  info={formatMessage({
                    id: 'components.marketingCard.giveContainerItem.original',
                    data: gift.price,
                  })}
                />
              ))}
            </ScrollView>
          );
        }}
      </GroupTabs>
      <View style={styles.bottom}>
        <PriceText
          amount={detail.discountPrice}
          former={detail.originalPrice}
          currency={formatMessage({id: 'components.marketingCard.giveContainerItem.currency'})}
          decimals="textsAndZero"
          size={16}
          style={styles.growing}
        />
        <Tappable onPress={() => navigation.navigate('StocksSourcingDetail', {commodityId: productId})}>
          <LinearGradient
            colors={science.fades.promotion}
            start={{x: 0, y: 0}}
            end={{x: 1, y: 0}}
            style={styles.giftButton}
          >
            <Text style={styles.buttonText}>
              {formatMessage({id: 'components.marketingCard.giveContainerItem.button'})}
            </Text>
          </LinearGradient>
        </Tappable>
      </View>
    </View>
  );
}

function GivingCoupons({goods: {productId, detail = {}}}: {goods: MarketingGoodsItem}) {
  const styles = useStyles(createStyles);
  const width = Math.max(88, Math.floor((useWindowDimensions().width - 76) / 3.5));
  return (
    <View style={styles.offer}>
      <DetailRow goods={detail} pictureSize={96} productToBuy={productId}>
        <FrameText style={styles.roundNote}>
          {formatMessage({id: 'components.marketingCard.giveContainerItem.leftTag.2'})}
        </FrameText>
      </DetailRow>
      <GroupTabs
        isUnderlined
        groups={detail.giveCouponList}
        titleOf={({limitValue}) =>
          formatMessage({
            id: 'components.marketingCard.giveContainerItem.returnTitle.2',
            data: limitValue,
          })
        }
      >
        {({list}) => (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.gifts}>
            {list?.flatMap(({id, num, ...coupon}) =>
              Array.from({length: num}, (_, copy) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the copies of a coupon are alike.
                <GiftCoupon key={`${id} ${copy + 1}`} {...coupon} width={width} />
              )),
            )}
          </ScrollView>
        )}
      </GroupTabs>
    </View>
  );
}
