/*
 * Draws a titled card with an optional caption above it, leaving out the parts that were not
 * supplied. The head appears when there is a title or an extra, and becomes pressable when a
 * handler comes with it. The body is drawn even without children. The caller's styles come last in
 * each array, so they win over the card's own.
 */
import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

type Props = {
  /** A caption above the card. */
  outerTitle?: ReactNode;
  outerTitleStyle?: StyleProp<TextStyle>;
  title?: ReactNode;
  /** The right end of the head. */
  extra?: ReactNode;
  /** A short bar of the primary colour before the title. */
  ribbon?: boolean;
  /**
   * Has no effect when both title and extra are absent, since no head is drawn then. It is called
   * without the press event.
   */
  onHeaderClick?: () => void;
  style?: StyleProp<ViewStyle>;
  headStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * A plain truthiness test would also drop 0. Here extra={0} passes and still gets a head, while
 * undefined, null, '' and false count as absent.
 */
const isGiven = (part: ReactNode) => part !== undefined && part !== null && part !== '' && part !== false;

/** The white card that groups the rows of a page under a head. */
export function SectionCard({
  outerTitle,
  outerTitleStyle,
  title,
  extra,
  ribbon = false,
  onHeaderClick,
  style,
  headStyle,
  bodyStyle,
  children,
}: Props) {
  const styles = useStyles(createStyles);
  // Built once and placed in either wrapper below, so a pressable head and a plain one show the
  // same content.
  const head = (
    <>
      <View style={styles.titleArea}>
        {ribbon && <View style={styles.ribbon} />}
        <TextOr style={styles.title}>{title}</TextOr>
      </View>
      {isGiven(extra) && (
        <View style={styles.extraArea}>
          <TextOr style={styles.extra}>{extra}</TextOr>
        </View>
      )}
    </>
  );
  return (
    <>
      {isGiven(outerTitle) && (
        <View style={styles.outerTitleArea}>
          <TextOr style={[styles.outerTitle, outerTitleStyle]}>{outerTitle}</TextOr>
        </View>
      )}
      <View style={[styles.card, style]}>
        {(isGiven(title) || isGiven(extra)) &&
          (onHeaderClick ? (
            <Tappable onPress={() => onHeaderClick()} style={[styles.head, headStyle]}>
              {head}
            </Tappable>
          ) : (
            <View style={[styles.head, headStyle]}>{head}</View>
          ))}
        <View style={[styles.body, bodyStyle]}>
          <TextOr style={styles.text}>{children}</TextOr>
        </View>
      </View>
    </>
  );
}
