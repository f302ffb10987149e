import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {type Theme, useStyles} from '@/components/theme';
import {joinTexts} from '@/services/text';

export type BottomButton = {
  label: string;
  /** Behind the label, unless it is 0: "结算(3)". It may change while the button is being pressed; the label may not. */
  count?: number;
  onPress: () => void;
  /** White with a green edge, beside the one that leads on. */
  plain?: boolean;
  disabled?: boolean;
  /** Grey, as something is still missing; a press says what. */
  unready?: boolean;
  /** Its request is on the way. */
  loading?: boolean;
};

type Props = {
  /** One to four, from left to right. What isn't offered now may stand as `false`. */
  buttons: (BottomButton | false | null | undefined)[];
  /** Before the buttons, for example a total. */
  children?: ReactNode;
  /** A small mark at the left, such as a star to collect with; the buttons share the rest. */
  mark?: ReactNode;
};

/** The white bar at the foot of a page, the last child after what scrolls. Its buttons are equally wide and high. */
export function BottomBar({buttons, children, mark}: Props) {
  const styles = useStyles(createStyles);
  const offered = buttons.filter(button => !!button);
  if (!offered.length && !children) return null;
  return (
    <View style={[styles.bar, !!children && styles.wrapping]}>
      {mark}
      {children && <View style={styles.before}>{children}</View>}
      <View style={[styles.buttons, !children && styles.share]}>
        {offered.map(({label, count, plain, disabled, unready, loading, onPress}, position) => (
          <AppButton
            // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may have one label.
            key={`${position} ${label}`}
            type="primary"
            // Three or four leave little room for an English label.
            size={offered.length > 2 ? 'small' : undefined}
            lines={3}
            plain={plain}
            disabled={disabled}
            loading={loading}
            onPress={onPress}
            roomStyle={children ? styles.besideContent : styles.share}
            customStyle={[styles.button, offered.length === 1 && styles.only, unready && styles.unready]}
          >
            {count ? joinTexts(label, `(${count})`) : label}
          </AppButton>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.line,
      backgroundColor: colors.background,
    },
    // An amount is never cut: where it leaves the buttons too little room, they go on below it.
    wrapping: {flexWrap: 'wrap'},
    before: {flexGrow: 1000, maxWidth: '100%', justifyContent: 'center'},
    buttons: {flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: margins['margin-xs']},
    share: {flex: 1},
    // As wide as its label: a phone would give one that grows the whole row, and push the next one off the screen.
    besideContent: {flexShrink: 1, minWidth: 96},
    // A label of two lines makes all of them higher.
    button: {flexGrow: 1, minHeight: 44, paddingHorizontal: paddings['padding-xxs'], paddingVertical: 4},
    only: {paddingHorizontal: paddings['padding-s']},
    unready: {borderColor: fonts.black4, backgroundColor: fonts.black4},
  });
