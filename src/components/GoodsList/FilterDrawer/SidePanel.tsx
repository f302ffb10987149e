import {type ReactNode, useEffect, useRef} from 'react';
import {Animated, StyleSheet, useWindowDimensions} from 'react-native';
import {AboveBottomBar} from '@/components/AboveBottomBar';
import {useStatusBarHeight} from '@/components/Header';
import {onNativeDriver} from '@/components/nativeDriver';
import {Overlay} from '@/components/Overlay';
import {type Theme, useStyles} from '@/components/theme';
import {useHasOpened} from '@/services/useHasOpened';

type Props = {
  visible: boolean;
  /** A tap beside it, or the phone's back key. */
  onClose: () => void;
  /** Stands above another one, which it covers. */
  isSecond?: boolean;
  children: ReactNode;
};

const SLIDE = 300;
/** What stays of the page beside it, to be tapped. */
const PAGE_BESIDE = 40;

/** The panel that slides in from the right over the whole page. Its content is made anew each time it opens. */
export const SidePanel = (props: Props) => (useHasOpened(props.visible) ? <Panel {...props} /> : null);

function Panel({visible, onClose, isSecond = false, children}: Props) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const {statusBarHeight} = useStatusBarHeight();
  const position = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: visible ? 1 : 0,
      duration: SLIDE,
      useNativeDriver: onNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [visible, position]);

  const translateX = position.interpolate({inputRange: [0, 1], outputRange: [width, 0]});
  return (
    <Overlay
      visible={visible}
      position="top"
      onClick={onClose}
      useModal
      opacity={isSecond ? 0 : undefined}
      style={styles.layer}
    >
      <Animated.View
        style={[
          styles.panel,
          {width: width - PAGE_BESIDE, paddingTop: statusBarHeight},
          {transform: [{translateX}]},
        ]}
      >
        <AboveBottomBar>{children}</AboveBottomBar>
      </Animated.View>
    </Overlay>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    // What waits beside the screen must not widen the page.
    layer: {overflow: 'hidden'},
    panel: {flex: 1, alignSelf: 'flex-end', backgroundColor: colors.background},
  });
