import {StyleSheet, Text, View} from 'react-native';
import {PictureCard} from '@/components/PictureCard';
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
    <PictureCard
      picture={imgUrl}
      width={56}
      name={name}
      mark={isLatest && <Text style={styles.latest}>{formatMessage({id: 'recentDeal.newsTagText'})}</Text>}
      style={styles.card}
    >
      <View style={styles.facts}>
        <Text style={styles.category}>{category}</Text>
        <Text style={styles.hint}>{getDateDiff(dateFormat(placingTime))}</Text>
        <Text style={styles.count}>{joinTexts(orderSum, unit)}</Text>
      </View>
    </PictureCard>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    // The first card reaches into the picture above the list.
    card: {top: -34},
    latest: {
      paddingHorizontal: 4,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 18,
      color: '#FFFFFF',
      backgroundColor: '#F59A1B',
    },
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
