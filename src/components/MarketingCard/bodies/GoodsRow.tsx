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

/** Goods across the card, as the home of a shop shows them. */
export const GoodsRow = memo(function GoodsRow({goods}: {goods: MarketingGoodsItem}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {img, productName, tags, discountPrice, originalPrice, productId} = goods;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.push('StocksSourcingDetail', {
          commodityId: productId,
          card: {name: productName, picture: img},
        })
      }
      style={styles.row}
    >
      <PreviewImage source={img} width={92} height={92} style={styles.picture} />
      <View style={styles.rowContent}>
        <Text numberOfLines={2} style={styles.name}>
          {productName}
        </Text>
        {Boolean(tags?.length) && (
          <View style={styles.tags}>
            {tags?.map(tag => (
              <FrameText key={tag} numberOfLines={1} style={styles.note}>
                {tag}
              </FrameText>
            ))}
          </View>
        )}
        <PriceText
          amount={discountPrice}
          former={originalPrice}
          currency={formatMessage({id: 'components.marketingCard.goodsItem.currency'})}
          decimals="texts"
          size={16}
          style={styles.rowPrice}
        />
      </View>
    </Tappable>
  );
});
