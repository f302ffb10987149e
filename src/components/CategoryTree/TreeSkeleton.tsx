/*
 * Draws grey blocks in the same two panes that the loaded tree has, so that little moves when the
 * categories arrive.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';

/**
 * The numbers serve only as keys; the length of the list sets how many blocks stand at the left.
 */
const ENTRIES = [1, 2, 3, 4, 5, 6, 7, 8];

/** Both panes while their categories are on the way. */
export function TreeSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.panes}>
      <View style={styles.left}>
        {ENTRIES.map(entry => (
          <SkeletonBlock.Avatar key={entry} width="70%" height={16} borderRadius={4} />
        ))}
      </View>
      <View style={styles.right}>
        {[1, 2].map(section => (
          <View key={section} style={styles.card}>
            <SkeletonBlock.Avatar width={80} height={16} borderRadius={4} />
            <SkeletonBlock.List
              column={3}
              row={2}
              item={<SkeletonBlock.Avatar width="88%" height={72} borderRadius={4} />}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The left pane repeats the 23% of FirstLevel. A block of 16 and a gap of 36 make 52, the least
 * height of an entry there, and the 18 on top puts each block at the middle of its entry.
 */
const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    panes: {flex: 1, flexDirection: 'row'},
    left: {
      width: '23%',
      alignItems: 'center',
      gap: 36,
      paddingTop: 18,
      backgroundColor: colors.background,
    },
    right: {flex: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
  });
