import {StyleSheet} from 'react-native';
import type {BrowseRecord} from '@/api/types/commodity';
import {GoodsLine} from '@/components/GoodsLine';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';

/** Goods that the member has looked at. Those that are no longer sold lead nowhere. */
export function VisitCard({record}: {record: BrowseRecord}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {commodityId, commodityName, mainPic, sold, unitName, min} = record;
  const isGone = record.isPublish !== undefined && !record.isPublish;
  return (
    <Tappable
      disabled={isGone}
      onPress={() => navigation.navigate('StocksSourcingDetail', {commodityId})}
      style={styles.card}
    >
      <GoodsLine
        picture={mainPic}
        pictureSize={80}
        cover={isGone ? formatMessage({id: 'mine.word.hasBeenRemoved'}) : undefined}
        name={commodityName || '-'}
        nameLines={1}
        attributes={joinTexts(sold || 0, formatMessage({id: 'mine.word.clinch'}))}
        price={min ?? 0}
        unit={unitName || formatMessage({id: 'mine.word.clothes'})}
      />
    </Tappable>
  );
}

const createStyles = ({paddings}: Theme) => StyleSheet.create({card: {padding: paddings['padding-s']}});
