import {ScrollView, StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {Price} from '@/components/Price';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';

export type Tile = {
  id: number;
  name: string;
  pic: string;
  price: number;
  /** Some goods have their price on request. */
  priceType?: number;
  discount?: number;
  sale?: number | null;
};

const SIZE = 88;

/** Small goods: the picture and the price, and how many are sold a month. */
function ProductTile({pic, price, priceType, discount, sale}: Tile) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tile}>
      <PreviewImage source={pic} width={SIZE} height={SIZE} />
      <Price {...{price, priceType, discount}} style={styles.price} />
      {sale !== undefined && sale !== null && (
        <FrameText style={styles.sale}>
          {joinTexts(formatMessage({id: 'shop.other.yx'}), sale, formatMessage({id: 'shop.other.j'}))}
        </FrameText>
      )}
    </View>
  );
}

type Props = {
  /** Nothing while the goods are on their way. */
  dataSource?: Tile[];
  onClick: (goods: Tile) => void;
};

/** Goods in a strip that scrolls sideways. */
export function ProductTiles({dataSource, onClick}: Props) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.window}
      contentContainerStyle={styles.strip}
    >
      {dataSource?.map(goods => (
        <Tappable
          key={goods.id}
          accessibilityRole="link"
          accessibilityLabel={goods.name}
          onPress={() => onClick(goods)}
        >
          <ProductTile {...goods} />
        </Tappable>
      )) ??
        [1, 2, 3, 4, 5].map(place => (
          <View key={place} style={styles.tile}>
            <SkeletonBlock.Avatar width={SIZE} height={SIZE} borderRadius={4} />
            <SkeletonBlock height={24} borderRadius={4} />
          </View>
        ))}
    </ScrollView>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    // Scrolls up to the edges of the card around it.
    window: {marginHorizontal: -paddings['padding-s']},
    strip: {gap: margins['margin-s'], paddingHorizontal: paddings['padding-s']},
    // A long price makes its goods wider.
    tile: {minWidth: SIZE, gap: 4},
    price: {flexDirection: 'column', alignItems: 'flex-start'},
    sale: {
      paddingHorizontal: 4,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 18,
      textAlign: 'center',
      color: '#FFFFFF',
      backgroundColor: colors.promotion,
    },
  });
