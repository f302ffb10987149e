import {ScrollView, useWindowDimensions} from 'react-native';
import {useStyles} from '@/components/theme';
import {LAYOUT_TYPE, type LayoutType} from '@/stores/shopTypes';
import type {MarketingGoodsItem} from '../types';
import {GoodsRow} from './GoodsRow';
import {GoodsTile} from './GoodsTile';
import createStyles from './styles';

type Props = {details: MarketingGoodsItem[]; layoutType?: LayoutType};

/** Three tiles fill the card; the others come into view sideways. */
export const tileWidth = (windowWidth: number) => Math.floor((windowWidth - 56) / 3);

/** The goods of most promotions: a strip of tiles, on the home of a shop rows. */
export function GoodsBody({details, layoutType}: Props) {
  const styles = useStyles(createStyles);
  const width = tileWidth(useWindowDimensions().width);
  if (layoutType === LAYOUT_TYPE.shop) {
    return details.map((goods, position) => <GoodsRow key={goods.id ?? position} goods={goods} />);
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {details.map(
        ({id, img, productName, info, discountPrice, originalPrice, productId, direction}, position) => (
          <GoodsTile
            key={id ?? position}
            {...{img, productName, info, discountPrice, originalPrice, productId, direction, width}}
          />
        ),
      )}
    </ScrollView>
  );
}
