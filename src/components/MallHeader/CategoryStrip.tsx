import {ScrollView, StyleSheet, View} from 'react-native';
import type {HomeCategory} from '@/api/types/mall';
import {BlockBoundary} from '@/components/BlockBoundary';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {HeaderIcon} from './HeaderIcon';
import type {HeaderLook} from './looks';

type Props = {
  /** What the entry of the home page itself is called; it is always the current one. */
  home: string;
  categories: HomeCategory[];
  look: HeaderLook;
  markColor: string;
  onOpen: (category: HomeCategory) => void;
  /** The three lines at the right end. */
  onMenu: () => void;
};

/** The mall's categories in one line that scrolls sideways. Without it the rest of the header still stands. */
export const CategoryStrip = (props: Props) => (
  <BlockBoundary of={props.categories}>
    <Strip {...props} />
  </BlockBoundary>
);

function Strip({home, categories, look, markColor, onOpen, onMenu}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.strip, {backgroundColor: look.ground}]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.entries}>
        <FrameText aria-selected style={[styles.entry, {color: look.current}]}>
          {home}
        </FrameText>
        {categories.map(category => (
          <FrameText
            key={category.id}
            accessibilityRole="button"
            suppressHighlighting
            onPress={() => onOpen(category)}
            style={[styles.entry, {color: look.category}]}
          >
            {category.name}
          </FrameText>
        ))}
      </ScrollView>
      <Tappable
        accessibilityLabel={formatMessage({id: 'router.fenlei'})}
        hitSlop={8}
        onPress={onMenu}
        style={styles.menu}
        fade={0.6}
      >
        <HeaderIcon name="menu" size={24} color={markColor} />
      </Tappable>
    </View>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    strip: {flexDirection: 'row', alignItems: 'center', minHeight: 40, paddingRight: paddings['padding-s']},
    entries: {alignItems: 'center', paddingHorizontal: paddings['padding-s']},
    entry: {
      marginRight: margins['margin-m'],
      paddingVertical: 10,
      lineHeight: 20,
      fontSize: 14,
      fontWeight: '500',
    },
    menu: {marginLeft: margins['margin-xs']},
  });
