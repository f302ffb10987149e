import {StyleSheet, Text, View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat, getDateDiff} from '@/services/dates';
import {formatMessage, joinTexts} from '@/services/text';
import type {RecentDealRecord} from './deals';

type Props = {deal: RecentDealRecord; isLatest: boolean};

/** One deal: what was ordered, how long ago, how much of it. */
export function DealCard({deal, isLatest}: Props) {
  const styles = useStyles(createStyles);
  const {imgUrl, name, category, placingTime, orderSum, unit} = deal;
  return (
    <Tappable style={styles.card}>
      <PreviewImage source={imgUrl} width={56} height={56} />
      <View style={styles.texts}>
        <View style={styles.head}>
          {isLatest && <Text style={styles.latest}>{formatMessage({id: 'recentDeal.newsTagText'})}</Text>}
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={styles.facts}>
          <Text style={styles.category}>{category}</Text>
          <Text style={styles.hint}>{getDateDiff(dateFormat(placingTime))}</Text>
          <Text style={styles.count}>{joinTexts(orderSum, unit)}</Text>
        </View>
      </View>
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      // The first card reaches into the picture above the list.
      top: -34,
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    texts: {flex: 1, justifyContent: 'space-between', gap: margins['margin-xs']},
    head: {flexDirection: 'row', alignItems: 'flex-start', gap: 6},
    latest: {
      paddingHorizontal: 4,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 18,
      color: '#FFFFFF',
      backgroundColor: '#F59A1B',
    },
    name: {flex: 1, fontSize: 14, lineHeight: 18, color: fonts.black1},
    facts: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
    },
    category: {
      paddingHorizontal: 4,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 16,
      color: colors.primary,
      backgroundColor: colors.primary_d,
    },
    hint: {fontSize: 12, color: fonts.black3},
    count: {fontSize: 12, color: fonts.black1},
  });
