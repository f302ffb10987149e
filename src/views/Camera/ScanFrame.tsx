import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {torch: boolean; onTorch: () => void};

/** Lies over the camera's picture: a window for the code, and the lamp. */
export function ScanFrame({torch, onTorch}: Props) {
  const styles = useStyles(createStyles);
  const {bottom} = useSafeAreaInsets();
  const action = formatMessage({id: torch ? 'camera.btn.close' : 'camera.btn.open'});
  return (
    <View style={styles.layer}>
      <View style={[styles.dim, styles.top]} />
      <View style={styles.middle}>
        <View style={[styles.dim, styles.side]} />
        <View style={styles.window}>
          {(['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const).map(corner => (
            <View key={corner} style={[styles.corner, styles[corner]]} />
          ))}
        </View>
        <View style={[styles.dim, styles.side]} />
      </View>
      <View style={[styles.dim, styles.foot, {paddingBottom: bottom}]}>
        <Text style={styles.tip}>{formatMessage({id: 'camera.ple.scanning'})}</Text>
        <Tappable
          accessibilityRole="switch"
          aria-checked={torch}
          onPress={onTorch}
          style={styles.lamp}
          fade={0.6}
        >
          <Icons type="feather" name={torch ? 'zap-off' : 'zap'} size={40} color="#FFFFFF" />
          <Text style={styles.lampText}>
            {action}
            {formatMessage({id: 'camera.btn.flash'})}
          </Text>
        </Tappable>
      </View>
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
    dim: {backgroundColor: 'rgba(0, 0, 0, 0.12)'},
    top: {width: '100%', flexShrink: 1, flexBasis: 140},
    middle: {flexDirection: 'row'},
    side: {flex: 1},
    window: {width: '64%', maxWidth: 240, aspectRatio: 1},
    corner: {position: 'absolute', width: 24, height: 24, borderColor: colors.primary},
    topLeft: {top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3},
    topRight: {top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3},
    bottomLeft: {bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3},
    bottomRight: {bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3},
    foot: {flex: 1, alignItems: 'center', justifyContent: 'space-between'},
    tip: {margin: 16, fontSize: 14, textAlign: 'center', color: '#FFFFFF'},
    lamp: {alignItems: 'center', padding: 24},
    lampText: {padding: 10, fontSize: 14, textAlign: 'center', color: '#FFFFFF'},
  });
