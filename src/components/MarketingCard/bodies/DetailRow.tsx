import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {type StyleProp, Text, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {BuyButton} from '@/components/Commodity';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {Drawn} from '../types';
import createStyles from './styles';

const ORANGE_FADE = ['rgba(253, 88, 0, 0.24)', 'rgba(255, 255, 255, 0)'] as const;
const GOLD = ['#E0B26C', '#F6CF85'] as const;

type Props = {
  goods: Drawn;
  /** What stands between the name and the price. */
  children?: ReactNode;
  /** A word over the corner of the picture, and its ground from left to right. */
  tag?: string;
  tagColor?: readonly [string, string];
  /** Lies on a ground that fades from orange. */
  isGlowing?: boolean;
  /** With this the row has a buy button, which opens these goods. */
  productToBuy?: number;
  pictureSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** One goods across the card, put forward: picture, name, a line of its own, price. */
export function DetailRow({
  goods,
  children,
  tag,
  tagColor = GOLD,
  isGlowing,
  productToBuy,
  pictureSize,
  style,
}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const window = useWindowDimensions();
  const size = pictureSize ?? Math.round(window.width / 3.6);
  const content = (
    <>
      <View style={styles.picture}>
        <PreviewImage source={goods.img} width={size} height={size} />
        {tag && (
          <LinearGradient colors={tagColor} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.pictureTag}>
            <FrameText style={styles.pictureTagText}>{tag}</FrameText>
          </LinearGradient>
        )}
      </View>
      <View style={styles.rowContent}>
        <Text numberOfLines={2} style={styles.name}>
          {goods.title}
        </Text>
        {children}
        <View style={styles.priceLine}>
          <PriceText
            amount={goods.discountPrice}
            former={goods.originalPrice}
            currency={formatMessage({id: 'components.marketingCard.detailItem.currency'})}
            formerCurrency=""
            decimals="textsAndZero"
            size={16}
            style={styles.shrinking}
          />
          {productToBuy !== undefined && (
            <BuyButton
              buttonText={formatMessage({id: 'components.marketingCard.detailItem.button'})}
              onClick={() => navigation.navigate('StocksSourcingDetail', {commodityId: productToBuy})}
            />
          )}
        </View>
      </View>
    </>
  );
  if (!isGlowing) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <LinearGradient colors={ORANGE_FADE} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={[styles.row, style]}>
      {content}
    </LinearGradient>
  );
}
