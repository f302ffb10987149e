import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  title?: ReactNode;
  /** A short bar of the primary colour before the title. */
  ribbon?: boolean;
  /** The right end of the head. */
  extra?: ReactNode;
  children?: ReactNode;
  /** The two ends of a foot below the body. */
  footLeft?: ReactNode;
  footRight?: ReactNode;
  hasArrow?: boolean;
  /** A tap anywhere on the card. */
  onPress?: () => void;
};

const isText = (part: ReactNode) => typeof part === 'string' || typeof part === 'number';

/** The card of a list of after-sale documents, goods or refunds. */
export function AsCard({
  title,
  ribbon = true,
  extra,
  children,
  footLeft,
  footRight,
  hasArrow = false,
  onPress,
}: Props) {
  const styles = useStyles(createStyles);
  const hasFoot = Boolean(footLeft || footRight);
  const content = (
    <>
      <View style={styles.main}>
        <View style={styles.head}>
          <View style={styles.title}>
            {ribbon && <View style={styles.ribbon} />}
            {isText(title) ? (
              <Text numberOfLines={1} style={styles.titleText}>
                {title}
              </Text>
            ) : (
              title
            )}
          </View>
          {extra}
        </View>
        <View style={styles.body}>{children}</View>
      </View>
      {hasArrow && <Icons name="right" size={14} color={science.fonts.black4} style={styles.arrow} />}
    </>
  );
  const foot = (
    <>
      <View style={styles.footLeft}>{footLeft}</View>
      {footRight}
    </>
  );
  if (!onPress) {
    return (
      <View style={styles.card}>
        <View style={styles.row}>{content}</View>
        {hasFoot && <View style={styles.foot}>{foot}</View>}
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <Tappable onPress={onPress} style={styles.row}>
        {content}
      </Tappable>
      {hasFoot && (
        // Buttons may stand here, and none can stand within another. Who listens to his phone finds the way above.
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.foot}>
          {foot}
        </Pressable>
      )}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, overflow: 'hidden'},
    row: {flexDirection: 'row', alignItems: 'center'},
    main: {flex: 1},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingTop: paddings['padding-s'],
      paddingHorizontal: paddings['padding-s'],
    },
    ribbon: {
      position: 'absolute',
      left: -paddings['padding-s'],
      top: '50%',
      width: 4,
      height: 14,
      marginTop: -7,
      borderTopRightRadius: 999,
      borderBottomRightRadius: 999,
      backgroundColor: colors.primary,
    },
    title: {flex: 1},
    titleText: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    body: {padding: paddings['padding-s']},
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 44,
      marginHorizontal: margins['margin-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    footLeft: {flex: 1, alignItems: 'flex-start'},
    arrow: {marginRight: margins['margin-s']},
  });
