import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {cellWidth} from '@/components/Grid/cellWidth';
import {PreviewImage} from '@/components/PreviewImage';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Entry = {id: number; name: string; picture?: string};

type Props<Item extends Entry> = {
  /** Nothing while the entries are on their way. */
  dataSource?: Item[];
  columns: number;
  picture: {width: number; height: number; borderRadius?: number};
  onClick: (entry: Item) => void;
};

/** Pictures with their names, in columns of one width: categories, brands. */
export function IconGrid<Item extends Entry>({dataSource, columns, picture, onClick}: Props<Item>) {
  const styles = useStyles(createStyles);
  const cell = [styles.cell, {width: cellWidth(columns)}];
  return (
    <View style={styles.grid}>
      {dataSource?.map(entry => (
        <Tappable
          key={entry.id}
          accessibilityRole="link"
          onPress={() => onClick(entry)}
          style={cell}
          fade={0.6}
        >
          <PreviewImage source={entry.picture} resizeMode="contain" {...picture} />
          <FrameText numberOfLines={1} style={styles.name}>
            {entry.name}
          </FrameText>
        </Tappable>
      )) ??
        Array.from({length: 2 * columns}, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all places are alike.
          <View key={place} style={cell}>
            <SkeletonBlock.Avatar {...picture} />
            <SkeletonBlock.Avatar width="60%" height={12} />
          </View>
        ))}
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: margins['margin-s']},
    cell: {alignItems: 'center', gap: margins['margin-xs']},
    name: {maxWidth: '100%', fontSize: 12, lineHeight: 16, color: fonts.black2},
  });
