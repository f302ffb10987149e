/*
 * Draws one card of the right pane: a title row and, below it, a wrapping grid of the section's
 * children. The look decides both parts: with pictures the title is a link with an arrow and each
 * cell has an image, with tags the title can't be pressed and the cells are single-line labels.
 * Every press hands the whole category object to onOpen, so the caller doesn't have to look it up
 * by id. Children of the cells are not drawn.
 */
import {StyleSheet, Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

/** A category of any level. Three levels are shown. */
export type CategoryBranch = {
  id: number;
  name: string;
  /**
   * Read only in the look with pictures, and only for the cells; a section's own image is not
   * shown here.
   */
  imageUrl?: string;
  /**
   * Null, a missing list and an empty one are treated alike: the card then has its title row
   * alone.
   */
  children?: CategoryBranch[] | null;
};

type Props = {
  section: CategoryBranch;
  look: 'pictures' | 'tags';
  /**
   * Gets a section as well as one of its children, so the caller must cope with both levels.
   */
  onOpen: (category: CategoryBranch) => void;
};

/** A second-level category with what belongs to it. */
export function Section({section, look, onOpen}: Props) {
  const styles = useStyles(createStyles);
  // Built once for both looks. Only what surrounds it differs: a plain View or a link.
  const title = (
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {section.name}
    </Text>
  );
  // The length below is turned into a Boolean because && would otherwise yield a bare 0 for an
  // empty list, and React Native doesn't accept text outside a Text.
  return (
    <View style={styles.card}>
      {look === 'tags' ? (
        <View style={styles.head}>{title}</View>
      ) : (
        <Tappable accessibilityRole="link" onPress={() => onOpen(section)} style={styles.head}>
          {title}
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      )}
      {Boolean(section.children?.length) && (
        <View style={styles.cells}>
          {section.children?.map(category => (
            <Tappable
              key={category.id}
              accessibilityRole="link"
              onPress={() => onOpen(category)}
              style={styles.cell}
            >
              {look === 'pictures' && (
                <ProgressiveImage fullSource={{uri: category.imageUrl}} style={styles.picture} />
              )}
              <FrameText
                numberOfLines={look === 'tags' ? 1 : 2}
                style={look === 'tags' ? styles.tag : styles.name}
              >
                {category.name}
              </FrameText>
            </Tappable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Three cells of 100/3 percent fill a row exactly, so the space between them comes from padding
 * inside each cell; a gap would push the third one to the next row. The title may shrink, so that
 * a long one is cut off and the arrow keeps its place.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingBottom: paddings['padding-xxs'], borderRadius: 8, backgroundColor: colors.background},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      paddingHorizontal: paddings['padding-s'],
    },
    title: {flexShrink: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    cells: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: paddings['padding-xxs']},
    cell: {width: `${100 / 3}%`, padding: paddings['padding-xxs'], marginBottom: margins['margin-xxs']},
    picture: {width: '100%', aspectRatio: 1, borderRadius: 4},
    name: {marginTop: 6, fontSize: 12, lineHeight: 16, textAlign: 'center', color: fonts.black2},
    tag: {
      paddingHorizontal: 4,
      borderRadius: 4,
      fontSize: 12,
      lineHeight: 36,
      textAlign: 'center',
      color: fonts.black1,
      backgroundColor: colors.border,
    },
  });
