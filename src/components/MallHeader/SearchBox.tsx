/*
 * Draws a bordered, tappable row with a magnifier, a one-line hint and a button-like label. It
 * holds no text input: the whole row is one control, and `onPress` decides what a tap does.
 */
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import type {HeaderLook} from './looks';

/**
 * `label` is both the visible word on the button and the name that is read out; `look` supplies
 * the frame's colour and the button's size.
 */
type Props = {placeholder?: string; label: string; look: HeaderLook; onPress: () => void};

/** Looks like a search field; a tap opens the search page. */
export function SearchBox({placeholder = '', label, look, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      accessibilityRole="search"
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.box, {borderColor: look.frame}]}
    >
      <Icons type="feather" name="search" size={18} color={science.fonts.black3} />
      <FrameText numberOfLines={1} style={styles.placeholder}>
        {placeholder}
      </FrameText>
      <View style={[styles.button, look.button]}>
        <FrameText style={styles.label}>{label}</FrameText>
      </View>
    </Tappable>
  );
}

/**
 * The heights depend on `look.button`. Of the 36 points the border takes 2, leaving 34: a default
 * button of 32 keeps 1 point above and below, equal to `paddingRight`, while a science button of
 * 28 keeps 3.
 */
const createStyles = ({fonts, colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    box: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 36,
      paddingLeft: paddings['padding-xs'],
      paddingRight: 1,
      borderWidth: 1,
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    placeholder: {flex: 1, marginHorizontal: margins['margin-xxs'], fontSize: 14, color: fonts.black4},
    button: {justifyContent: 'center', borderRadius: 6, backgroundColor: colors.primary},
    label: {fontSize: 14, color: '#FFFFFF'},
  });
