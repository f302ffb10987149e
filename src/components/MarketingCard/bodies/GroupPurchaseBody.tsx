import {useRef, useState} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {LAYOUT_TYPE, type LayoutType} from '@/stores/shopTypes';
import type {MarketingGoodsItem} from '../types';
import {DetailRow} from './DetailRow';
import createStyles from './styles';

type Props = {details: MarketingGoodsItem[]; layoutType?: LayoutType};

/** Which of so many thumbnails is chosen at first: the middle one, of two the left. */
export const middleOf = (count: number) => Math.ceil(count / 2) - 1;

/** How far the mark below the strip can move. */
const SCROLL_ROOM = 24;

/** Group purchases: the chosen goods large, above thumbnails of all. On the home of a shop all stand as rows. */
export function GroupPurchaseBody({details, layoutType}: Props) {
  const [choice, setChoice] = useState({details, index: middleOf(details.length)});
  if (layoutType === LAYOUT_TYPE.shop) {
    return details.map((goods, position) => <GroupRow key={goods.id ?? position} goods={goods} isPlain />);
  }
  // Other goods: the choice among the former ones means nothing.
  const chosen = choice.details === details ? choice.index : middleOf(details.length);
  return (
    <>
      {details[chosen] && <GroupRow goods={details[chosen]} />}
      <Thumbnails goods={details} chosen={chosen} onChoose={index => setChoice({details, index})} />
    </>
  );
}

function GroupRow({goods, isPlain = false}: {goods: MarketingGoodsItem; isPlain?: boolean}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('StocksSourcingDetailGroup', {commodityId: goods.productId})}
    >
      <DetailRow goods={goods} isGlowing={!isPlain} pictureSize={isPlain ? 92 : undefined}>
        {Boolean(goods.info) && (
          <FrameText numberOfLines={1} style={styles.note}>
            {goods.info}
          </FrameText>
        )}
      </DetailRow>
    </Tappable>
  );
}

type ThumbnailsProps = {goods: MarketingGoodsItem[]; chosen: number; onChoose: (index: number) => void};

function Thumbnails({goods, chosen, onChoose}: ThumbnailsProps) {
  const styles = useStyles(createStyles);
  const side = Math.floor((useWindowDimensions().width - 72) / 5);
  const moved = useRef(new Animated.Value(0)).current;

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, contentSize, layoutMeasurement} = nativeEvent;
    const share = contentOffset.x / (contentSize.width - layoutMeasurement.width);
    moved.setValue(Math.max(0, Math.min(1, share || 0)) * SCROLL_ROOM);
  }

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={{height: side + 24}}
        contentContainerStyle={styles.thumbnails}
      >
        {goods.map(({id, img, title}, index) => {
          const isChosen = index === chosen;
          const size = isChosen ? side + 8 : side;
          return (
            <Tappable
              key={id ?? index}
              accessibilityRole="radio"
              aria-checked={isChosen}
              accessibilityLabel={title}
              onPress={() => onChoose(index)}
              style={[styles.thumbnail, {width: size, height: size}, isChosen && styles.chosenThumbnail]}
            >
              <PreviewImage source={img} width={size - 16} height={size - 16} />
            </Tappable>
          );
        })}
      </ScrollView>
      <View style={styles.track}>
        <Animated.View style={[styles.mark, {transform: [{translateX: moved}]}]} />
      </View>
    </>
  );
}
