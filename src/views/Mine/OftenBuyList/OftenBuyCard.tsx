import {StyleSheet, Text, View} from 'react-native';
import type {OftenBoughtGoods} from '@/api/types/commodity';
import {AppButton} from '@/components/AppButton';
import {Icons} from '@/components/kit';
import {PictureCover} from '@/components/PictureCover';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {
  goods: OftenBoughtGoods;
  onOpen: () => void;
  /** Puts the goods into the purchase list. */
  onAdd: () => void;
};

/** Goods that the member has bought before, and how often. */
export function OftenBuyCard({goods, onOpen, onAdd}: Props) {
  const styles = useStyles(createStyles);
  const {isPublish, buyCount, commoditySku} = goods;
  const {name, priceType, unitPrice, commodityPic}: Partial<typeof commoditySku> = commoditySku ?? {};
  const [price] = Object.values(unitPrice ?? {});
  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="link" accessibilityLabel={name} onPress={onOpen}>
        <PreviewImage source={commodityPic?.[0]} width="100%" height={175} resizeMode="contain" />
        <PictureCover text={!isPublish && formatMessage({id: 'oftenBuyList.yixiajia'})} />
      </Tappable>
      <View style={styles.texts}>
        <Tappable accessibilityRole="link" onPress={onOpen}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </Tappable>
        <Text numberOfLines={1} style={styles.count}>
          {joinTexts(
            formatMessage({id: 'oftenBuyList.purchased'}),
            buyCount ?? 0,
            formatMessage({id: 'oftenBuyList.second'}),
          )}
        </Text>
        <View style={styles.foot}>
          {Number(price) ? (
            <PriceText amount={writeMoney(price)} size={17} style={styles.price} />
          ) : (
            <Text style={styles.noPrice}>-</Text>
          )}
          {priceType === PRICE_TYPE_SPOT && (
            <Tappable
              accessibilityLabel={formatMessage({id: 'oftenBuyList.add'})}
              hitSlop={10}
              onPress={onAdd}
              style={styles.add}
            >
              <Icons name="shoppingcart" size={16} color={science.colors.background} />
            </Tappable>
          )}
          {priceType === PRICE_TYPE_CONSULTING && (
            <AppButton type="primary" size="small" onPress={onOpen}>
              {formatMessage({id: 'oftenBuyList.inquiry'})}
            </AppButton>
          )}
        </View>
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, flex: 1, overflow: 'hidden'},
    texts: {flex: 1, gap: margins['margin-xxs'], padding: paddings['padding-xs']},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    count: {
      alignSelf: 'flex-start',
      paddingHorizontal: paddings['padding-xxs'],
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 18,
      color: fonts.black3,
      backgroundColor: colors.border,
    },
    foot: {
      minHeight: 32,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xxs'],
      marginTop: 'auto',
    },
    price: {flexShrink: 1},
    noPrice: {fontSize: 16, color: colors.promotion},
    add: {
      width: 26,
      height: 26,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 13,
      backgroundColor: colors.primary,
    },
  });
