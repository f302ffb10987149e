import {StyleSheet, Text, View} from 'react-native';
import type {ActivityCommodity} from '@/api/types/marketing';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  goods: ActivityCommodity;
  /** The goods whose buyer may take the others along. */
  current?: boolean;
  onPress?: () => void;
};

/** Goods of an exchange purchase, at its price. */
export function ChangeProductCard({goods, current, onPress}: Props) {
  const styles = useStyles(createStyles);
  const {mainPic, productName, slogan, price, originalPrice} = goods;
  const card = (
    <>
      <View>
        <PreviewImage source={mainPic} width={88} height={88} resizeMode="contain" />
        {current && (
          <Text style={styles.mark}>{formatMessage({id: 'commodityMerge.changeProduct.current'})}</Text>
        )}
      </View>
      <View style={styles.content}>
        <Text numberOfLines={2} style={styles.name}>
          {productName}
        </Text>
        {Boolean(slogan) && (
          <Text numberOfLines={1} style={styles.slogan}>
            {slogan}
          </Text>
        )}
        <PriceText amount={price} former={originalPrice} size={16} style={styles.price} />
      </View>
    </>
  );
  if (!onPress) return <View style={styles.card}>{card}</View>;
  return (
    <Tappable accessibilityRole="link" onPress={onPress} style={styles.card}>
      {card}
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {flex: 1, flexDirection: 'row', gap: margins['margin-s']},
    mark: {
      position: 'absolute',
      left: 0,
      bottom: 0,
      paddingHorizontal: paddings['padding-xxs'],
      borderTopRightRadius: 4,
      borderBottomLeftRadius: 4,
      fontSize: 10,
      lineHeight: 16,
      color: '#FFFFFF',
      backgroundColor: colors.primary,
    },
    content: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    slogan: {fontSize: 12, color: fonts.black3},
    price: {marginTop: 'auto'},
  });
