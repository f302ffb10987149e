import {memo} from 'react';
import {Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {MarketingGoodsItem} from '../types';
import createStyles from './styles';

type Props = Pick<MarketingGoodsItem, 'img' | 'productName' | 'info' | 'discountPrice' | 'originalPrice'> & {
  productId?: number;
  width: number;
  /** So many pieces; 0 shows no count. */
  num?: number;
  direction?: MarketingGoodsItem['direction'];
  /** A tap does nothing. */
  disable?: boolean;
};

/** Goods in a strip: the picture, a note, the price. Their name is only spoken. */
export const GoodsTile = memo(function GoodsTile(props: Props) {
  const {img, productName, info, discountPrice, originalPrice, productId, width, num, direction, disable} =
    props;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Tappable
      accessibilityRole={disable ? undefined : 'link'}
      disabled={disable}
      onPress={() =>
        productId &&
        navigation.push('StocksSourcingDetail', {
          commodityId: productId,
          card: {name: productName, picture: img},
        })
      }
      style={{width}}
    >
      <View style={styles.picture}>
        <PreviewImage source={img} width={width} height={width} accessibilityLabel={productName} />
        {Boolean(num) && <Text style={styles.count}>x{num}</Text>}
      </View>
      {Boolean(info) && (
        <FrameText numberOfLines={2} style={styles.note}>
          {info}
        </FrameText>
      )}
      <PriceText
        amount={discountPrice}
        former={originalPrice}
        currency={formatMessage({id: 'components.marketingCard.goodsItem.currency'})}
        decimals="texts"
        size={16}
        isTight
        stacked={direction !== 'row'}
        style={styles.tilePrice}
      />
    </Tappable>
  );
});
