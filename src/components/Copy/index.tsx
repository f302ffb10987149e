/*
 * Shows an optional description beside a small copy button and reports each outcome of a press in
 * a toast. The press hands the text to `copy`, which either stops at an empty text or waits for
 * the clipboard's answer before it speaks.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Toast} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {clipboard} from '@/platform/clipboard';
import {formatMessage} from '@/services/text';

type Props = {
  /** What is copied. */
  text?: string;
  /** Stands before the button and is not copied. */
  description?: string;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  customDescriptionStyle?: StyleProp<TextStyle>;
};

async function copy(text?: string) {
  // Undefined and '' both end here, so the clipboard keeps what it held before.
  if (!text) {
    Toast.show(formatMessage({id: 'components.copy.show.1'}));
    return;
  }
  // The answer is a boolean, and false leads to the failure message. The toast has to wait for it,
  // or it would announce a success that did not happen.
  const isCopied = await clipboard.write(text);
  Toast.show(formatMessage({id: isCopied ? 'components.copy.show.2' : 'components.copy.failed'}));
}

/** Puts a text on the clipboard. */
export function Copy({text, description, customStyle, customTextStyle, customDescriptionStyle}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable hitSlop={14} onPress={() => copy(text)} style={[styles.row, customStyle]} fade={0.6}>
      {Boolean(description) && (
        <Text style={[styles.description, customDescriptionStyle]}>{description}</Text>
      )}
      <View style={styles.button}>
        <FrameText style={[styles.label, customTextStyle]}>
          {formatMessage({id: 'components.copy.text'})}
        </FrameText>
      </View>
    </Tappable>
  );
}

/**
 * The description may shrink, so a long one wraps and leaves the button its width.
 */
const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    description: {fontSize: 14, color: fonts.black1, flexShrink: 1},
    button: {paddingHorizontal: 8, paddingVertical: 3, borderRadius: 999, backgroundColor: colors.border},
    label: {fontSize: 10, color: fonts.black2},
  });
