import {StyleSheet} from 'react-native';
import type {CollectedCommodity} from '@/api/types/commodity';
import {GoodsLine} from '@/components/GoodsLine';
import {Toast} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_GIFT, PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, joinTexts, type TextId} from '@/services/text';

/** Stands in place of a price that isn't one of money. */
const PRICE_KINDS: Record<number, TextId | undefined> = {
  [PRICE_TYPE_CONSULTING]: 'myCollections.word.message5',
  [PRICE_TYPE_INTEGRAL]: 'myCollections.word.message6',
  [PRICE_TYPE_GIFT]: 'myCollections.word.message7',
};

/** Collected goods. Those that are no longer sold only say so. */
export function CommodityCollectItem({data: {commodity, isPublish}}: {data: CollectedCommodity}) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  const {id, name, min, sold, unitName, mainPic, priceType}: Partial<typeof commodity> = commodity ?? {};
  const kind = PRICE_KINDS[Number(priceType)];

  function open() {
    if (isPublish && id) jmpProductDetail(priceType, {commodityId: id, card: {name, picture: mainPic}});
    else Toast.show(formatMessage({id: 'myCollections.word.message3'}));
  }
  return (
    <Tappable accessibilityRole="link" onPress={open} style={styles.card}>
      <GoodsLine
        picture={mainPic}
        pictureSize={80}
        cover={isPublish ? undefined : formatMessage({id: 'myCollections.word.flagText'})}
        name={name}
        nameLines={1}
        attributes={joinTexts(sold || 0, formatMessage({id: 'myCollections.word.clinch'}))}
        price={writeMoney(min)}
        unit={unitName}
        priceText={
          kind && (
            <TagLabel
              mode="inner"
              color="#F0F8FF"
              innerTextColor="#4279DF"
              name={formatMessage({id: kind})}
            />
          )
        }
      />
    </Tappable>
  );
}

const createStyles = ({paddings}: Theme) => StyleSheet.create({card: {padding: paddings['padding-s']}});
