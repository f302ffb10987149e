import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  /** Of the header. */
  title: string;
  hasLeft?: boolean;
  outcome: string;
  hasFailed?: boolean;
  notes?: string[];
  button: {label: string; onPress: () => void};
  /** The button leads on, at the foot of the page; otherwise it stands below the notes and merely leaves. */
  isMainButton?: boolean;
  /** What else there is to say, below it all. */
  children?: ReactNode;
};

/** Ends a road of several pages: what came of it, and where to go from here. */
export function ResultPage({title, hasLeft, outcome, hasFailed = false, notes = [], ...rest}: Props) {
  const styles = useStyles(createStyles);
  const {button, isMainButton = false, children} = rest;
  return (
    <Page isWhite hasLeft={hasLeft} title={title}>
      <ScrollView style={children ? styles.ground : undefined}>
        <View style={styles.head}>
          <View style={[styles.mark, hasFailed && styles.failed]}>
            {hasFailed ? (
              <Text aria-hidden allowFontScaling={false} style={styles.exclamation}>
                !
              </Text>
            ) : (
              <Icons name="check" size={34} color="#FFFFFF" />
            )}
          </View>
          <Text accessibilityLiveRegion="polite" style={styles.outcome}>
            {outcome}
          </Text>
          {notes.map(note => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
          {!isMainButton && (
            <Tappable onPress={button.onPress} style={styles.button}>
              <Text style={styles.label}>{button.label}</Text>
            </Tappable>
          )}
        </View>
        {children}
      </ScrollView>
      {isMainButton && <BottomBar buttons={[button]} />}
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    ground: {backgroundColor: colors.border},
    head: {
      alignItems: 'center',
      paddingHorizontal: paddings['padding-l'],
      paddingTop: paddings['padding-xxl'],
      paddingBottom: paddings['padding-xl'],
      backgroundColor: colors.background,
    },
    mark: {
      width: 64,
      height: 64,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: margins['margin-m'],
      borderRadius: 32,
      backgroundColor: colors.primary,
    },
    failed: {backgroundColor: '#FFA800'},
    exclamation: {fontSize: 40, lineHeight: 48, fontWeight: '600', color: '#FFFFFF'},
    outcome: {
      marginBottom: margins['margin-xs'],
      fontSize: 16,
      lineHeight: 24,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
    },
    note: {fontSize: 12, lineHeight: 20, textAlign: 'center', color: fonts.black3},
    button: {
      alignSelf: 'stretch',
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: margins['margin-xl'],
      borderRadius: 8,
      backgroundColor: colors.border,
    },
    label: {fontSize: 16, fontWeight: '500', color: fonts.black1},
  });
