import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {PictureCover} from '@/components/PictureCover';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat, getDateDiff} from '@/services/dates';

/** How long ago news came out. */
export const ageOf = ({createTime}: Pick<NewsRecord, 'createTime'>) => getDateDiff(dateFormat(createTime));

type Props = {
  title: ReactNode;
  picture?: string;
  /** The picture is two thirds as high. */
  pictureWidth: number;
  /** Lies over the picture of news that has been taken down. */
  cover?: string | false;
  onPress: () => void;
  /** The line of small facts below the title. */
  children: ReactNode;
};

/** A piece of news in a list: its title, a line of facts, and its picture if it has one. */
export function NewsCard({title, picture, pictureWidth, cover, onPress, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable accessibilityRole="link" onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.facts}>{children}</View>
      </View>
      {Boolean(picture) && (
        <View>
          <PreviewImage source={picture} width={pictureWidth} height={(pictureWidth * 2) / 3} />
          <PictureCover text={cover} />
        </View>
      )}
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    texts: {flex: 1, justifyContent: 'space-between', gap: margins['margin-xs']},
    title: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    facts: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
  });
