import {StyleSheet, View} from 'react-native';
import {Icons, type IconsProps} from '@/components/kit';
import type {Kind} from './kinds';

type Props = {kind: Kind; size: number; isUnread?: boolean};

/** A kind of messages at a glance, with a dot while there is something new. */
export const KindIcon = ({kind: {icon, color}, size, isUnread = false}: Props) => (
  <View style={[styles.circle, {width: size, height: size, borderRadius: size / 2, backgroundColor: color}]}>
    <Icons {...(icon as IconsProps)} size={Math.round(size * 0.5)} color="#FFFFFF" />
    {isUnread && <View style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {alignItems: 'center', justifyContent: 'center'},
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 5,
    backgroundColor: '#F4333C',
  },
});
