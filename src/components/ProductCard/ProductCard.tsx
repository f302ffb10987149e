/*
 * Draws one record as a tile or a row, and on a tap either hands it to onClickItem or opens the
 * product page. The price type decides more than the price: goods for points show no description
 * and have their own wording for the number sold. It is memoized, so a record changed in place is
 * not drawn again, and a new onClickItem on each render undoes the saving.
 */
import {memo} from 'react';
import {Text, View} from 'react-native';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, joinTexts} from '@/services/text';
import {HighlightText} from './HighlightText';
import {plainName} from './markedRuns';
import {ProductPrice} from './ProductPrice';
import type {ProductCardRecord} from './record';
import createStyles from './styles';

/**
 * The cut comes before empty tags are left out: of '', 'A', 'B' and 'C' only A and B are shown.
 */
const MOST_TAGS = 3;

type Props = {
  data: ProductCardRecord;
  /** A tile for two columns, or a row with the picture at the left. */
  type?: 'default' | 'larger';
  /** Takes the place of opening the goods. */
  onClickItem?: (goods: ProductCardRecord) => void;
};

/** Goods with all that a list tells of them. */
export const ProductCard = memo(function ProductCard({data, type = 'default', onClickItem}: Props) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  // The larger type is the tile for two columns; the default is the row.
  const isTile = type === 'larger';
  const isPoints = data.priceType === PRICE_TYPE_INTEGRAL;
  const {name, describe, picture, salesVolume, saleTags} = data;
  const soldText = formatMessage({
    id: isPoints ? 'components.productList.item.priceType.1' : 'components.productList.item.priceType.2',
  });
  function open() {
    if (onClickItem) return onClickItem(data);
    // The name may carry the marks that HighlightText draws, so it goes through plainName before
    // the product page gets it. A missing or empty name is passed on as it is.
    const card = {name: name && plainName(name), picture};
    return jmpProductDetail(data.priceType, {commodityId: data.id, card});
  }
  // The picture is shown whole, not cropped, and its box has its size from the styles, so the
  // layout doesn't wait for it to load.
  return (
    <Tappable accessibilityRole="link" onPress={open} style={[styles.card, !isTile && styles.row]}>
      <ProgressiveImage
        fullSource={{uri: picture}}
        resizeMode="contain"
        style={isTile ? styles.tilePicture : styles.rowPicture}
      />
      <View style={styles.content}>
        <HighlightText value={name} style={styles.name} />
        {Boolean(describe) && !isPoints && (
          <Text numberOfLines={1} style={styles.describe}>
            {describe}
          </Text>
        )}
        <View style={[styles.deal, isPoints && styles.pointsDeal]}>
          <ProductPrice data={data} />
          <Text style={styles.sold}>{joinTexts(salesVolume ?? 0, soldText)}</Text>
        </View>
        {Boolean(saleTags?.length) && (
          <View style={styles.tags}>
            {saleTags?.slice(0, MOST_TAGS).map(
              (tag, position) =>
                tag !== '' && (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same tag may stand twice.
                  <Text key={`${tag}_${position}`} numberOfLines={1} style={styles.tag}>
                    {tag}
                  </Text>
                ),
            )}
          </View>
        )}
      </View>
    </Tappable>
  );
});
