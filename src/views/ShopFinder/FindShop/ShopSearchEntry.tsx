/*
 * Draws something that looks like a search field with a button but takes no text: the whole of it
 * is one touch target that opens `SearchPage`. `FindShop` uses it twice, in the head of its list
 * and in the header that fades in.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/**
 * Handed to `SearchPage` as its `type`, so that it opens on shops.
 */
const SHOPS = 2;

/** Looks like a search field, and opens the search for shops. */
export function ShopSearchEntry({style}: {style?: StyleProp<ViewStyle>}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Tappable
      accessibilityLabel={formatMessage({id: 'search.btn.search_shop'})}
      onPress={() => navigation.navigate('SearchPage', {type: SHOPS})}
      style={[styles.entry, style]}
    >
      <Icons type="feather" name="search" size={16} color={science.fonts.black3} />
      <FrameText numberOfLines={1} style={styles.hint}>
        {formatMessage({id: 'search.btn.search_shop'})}
      </FrameText>
      <FrameText style={styles.button}>{formatMessage({id: 'search.btn.text'})}</FrameText>
    </Tappable>
  );
}

/**
 * The radius of 17 is half of the least height of 34, which makes the ends round. `overflow:
 * 'hidden'` cuts the coloured button to that curve, and the hint's `flex: 1` pushes the button to
 * the right end.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 34,
      paddingLeft: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 17,
      borderColor: colors.primary,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    hint: {flex: 1, fontSize: 14, color: fonts.black3},
    button: {
      paddingHorizontal: paddings['padding-m'],
      fontSize: 14,
      lineHeight: 34,
      color: '#FFFFFF',
      backgroundColor: colors.primary,
    },
  });
