import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {CountDown} from '@/components/CountDown';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {SKIP} from '@/services/startText';

type Props = {
  seconds: number;
  style?: StyleProp<ViewStyle>;
  /** Called by a tap, and when the time is up. */
  onLeave: () => void;
  /** The badge's text, from the seconds that are left. */
  children: (left: number) => ReactNode;
};

/** The small dark badge that counts a start page down and skips it. */
export function SkipBadge({seconds, style, onLeave, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable accessibilityLabel={SKIP} hitSlop={12} style={[styles.badge, style]} onPress={onLeave}>
      <CountDown count={seconds} onFinish={onLeave}>
        {left => <Text style={styles.text}>{children(left)}</Text>}
      </CountDown>
    </Tappable>
  );
}

const createStyles = () =>
  StyleSheet.create({
    badge: {paddingVertical: 6, paddingHorizontal: 14, borderRadius: 16},
    text: {fontSize: 13, color: '#FFF'},
  });
