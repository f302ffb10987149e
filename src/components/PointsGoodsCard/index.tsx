/*
 * Draws one record of goods as a card that is paid for with points, with a bar for the share that
 * is gone and a tap that opens the product page. It keeps no state; what it shows comes from the
 * record, and missing counts are shown as 0.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {Commodity} from '@/api/types/commodity';
import {FrameText} from '@/components/FrameText';
import {PictureCard} from '@/components/PictureCard';
import {Progress} from '@/components/Progress';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, joinTexts} from '@/services/text';

/**
 * PointsSorts takes its colour from here too, so a change reaches both the card and the sort
 * buttons.
 */
export const POINTS_COLOR = '#FA8C16';

/** Goods for points, with how many of them are gone. */
export function PointsGoodsCard({goods}: {goods: Commodity}) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  const {id, name, mainPic, sold, stockCount, min} = goods;
  // The start that the text ids below have in common.
  const texts = 'shopView.pointExchange.renderItem';
  // The price type is fixed and not read from the goods, so the card suits only goods sold for
  // points. Name and picture go along with the id.
  const open = () => jmpProductDetail(PRICE_TYPE_INTEGRAL, {commodityId: id, card: {name, picture: mainPic}});
  // With 30 sold and a stockCount of 120 the bar stands at 25. When either is missing or 0 it
  // stands at 0, which also keeps a division by zero out.
  return (
    <PictureCard picture={mainPic} width={104} name={name} nameStyle={styles.name} onPress={open}>
      <View style={styles.stock}>
        <Progress
          percent={sold && stockCount ? (sold / stockCount) * 100 : 0}
          showInfo={false}
          strokeColor={POINTS_COLOR}
          trailColor="#FFE9D1"
        />
        <View style={styles.line}>
          <Text style={styles.count}>
            {joinTexts(formatMessage({id: `${texts}.soldCount.1`}), sold ?? 0)}
          </Text>
          <Text style={styles.count}>
            {joinTexts(formatMessage({id: `${texts}.soldCount.2`}), stockCount ?? 0)}
          </Text>
        </View>
      </View>
      <View style={styles.line}>
        <Text style={styles.unit}>
          <Text style={styles.points}>{numFormat(min)}</Text> {formatMessage({id: `${texts}.commodityPrice`})}
        </Text>
        <FrameText numberOfLines={1} style={styles.pill}>
          {formatMessage({id: `${texts}.exchangeBtnText`})}
        </FrameText>
      </View>
    </PictureCard>
  );
}

/**
 * The radius of the pill is half its line height, 14 of 28, which makes its ends round; change the
 * two together.
 */
const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    name: {fontWeight: '600'},
    stock: {gap: 6},
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 8,
      rowGap: 4,
    },
    count: {fontSize: 12, color: fonts.black3},
    unit: {flexShrink: 1, fontSize: 12, color: POINTS_COLOR},
    points: {fontSize: 18, fontWeight: '600'},
    pill: {
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 14,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 28,
      color: '#FFFFFF',
      backgroundColor: POINTS_COLOR,
    },
  });
