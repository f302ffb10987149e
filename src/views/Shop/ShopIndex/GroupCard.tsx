import {StyleSheet, Text, View} from 'react-native';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import {GradualRows} from '@/components/GradualRows';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {_normalizeList, ProductCard} from '@/components/ProductCard';
import {GridSkeleton} from '@/components/SuggestedGoods/SuggestedGrid';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props = {
  title: string;
  goods: LoadedAnswer<Page<Commodity>>;
  /** Which of them belong to the group; otherwise all. */
  pick?: (goods: Commodity) => boolean;
  onMore: () => void;
};

/** A group of goods under its title, in two columns. Without goods there is no group. */
export function GroupCard({title, goods, pick = () => true, onMore}: Props) {
  const styles = useStyles(createStyles);
  const rowsOf = ({data}: Page<Commodity>) => (data ?? []).filter(pick);
  return (
    <Loaded
      isSection
      of={goods}
      isEmpty={page => !rowsOf(page).length}
      empty={null}
      placeholder={
        <View style={styles.group}>
          <GridSkeleton />
        </View>
      }
    >
      {page => (
        <View style={styles.group}>
          <View style={styles.head}>
            <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Tappable accessibilityRole="link" hitSlop={12} onPress={onMore} style={styles.more}>
              <Text style={styles.moreText}>{formatMessage({id: 'shop.gengduo'})}</Text>
              <Icons name="right" size={12} color={science.fonts.black3} />
            </Tappable>
          </View>
          <GradualRows
            data={_normalizeList(rowsOf(page))}
            columns={2}
            rowHeight={300}
            rowStyle={styles.row}
            keyOf={({id}) => id}
            renderItem={card => <ProductCard data={card} type="larger" />}
          />
        </View>
      )}
    </Loaded>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    group: {marginTop: margins['margin-xs']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-s'],
      minHeight: 44,
      paddingHorizontal: paddings['padding-s'],
    },
    title: {flexShrink: 1, fontSize: 16, fontWeight: '600', color: fonts.black1},
    more: {flexDirection: 'row', alignItems: 'center', gap: 2},
    moreText: {fontSize: 12, color: fonts.black3},
    row: {
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-xs'],
      marginBottom: margins['margin-xs'],
    },
  });
