import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {useStyles} from '@/components/theme';
import createStyles from './styles';
import {useSides} from './useSides';

type Props = {
  left: ReactNode;
  right: ReactNode;
  isTitleWide: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The two ends of a header around its title. Once they are measured only the room changes: what they hold stays. */
export function HeaderRow({left, right, isTitleWide, style, children}: Props) {
  const styles = useStyles(createStyles);
  const {side, measure} = useSides();
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.left, !isTitleWide && side]}>
        <View onLayout={measure('left')} style={styles.slot}>
          {left}
        </View>
      </View>
      {children}
      <View style={[styles.right, !isTitleWide && side]}>
        <View onLayout={measure('right')} style={styles.slot}>
          {right}
        </View>
      </View>
    </View>
  );
}
