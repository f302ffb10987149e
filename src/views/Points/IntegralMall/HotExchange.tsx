import {StyleSheet, View} from 'react-native';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import {PointsGoodsCard} from '@/components/PointsGoodsCard';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';
import {SectionTitle} from './SectionTitle';

/** What members like best to have for their points. */
export function HotExchange({goods: {data, phase}}: {goods: LoadedAnswer<Page<Commodity>>}) {
  const styles = useStyles(createStyles);
  const rows = data?.data ?? [];
  const isWaiting = !data && phase === 'loading';
  if (!rows.length && !isWaiting) return null;
  return (
    <>
      <SectionTitle icon="award" title="shop.exchange.hot" />
      <View style={styles.cards}>
        {isWaiting
          ? [1, 2, 3].map(place => <Waiting key={place} />)
          : rows.map(goods => <PointsGoodsCard key={goods.id} goods={goods} />)}
      </View>
    </>
  );
}

function Waiting() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <SkeletonBlock.Avatar width={104} height={104} borderRadius={4} />
      <View style={styles.lines}>
        <SkeletonBlock.Avatar width="90%" height={16} />
        <SkeletonBlock.Avatar width="60%" height={16} />
        <SkeletonBlock.Avatar width="40%" height={16} />
      </View>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs']},
    card: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    lines: {flex: 1, justifyContent: 'space-between', paddingVertical: paddings['padding-xs']},
  });
