import {type ReactNode, useContext, useEffect, useRef, useState} from 'react';
import {Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {AboveBottomBar} from '@/components/AboveBottomBar';
import {onNativeDriver} from '@/components/nativeDriver';
import {Overlay, type OverlayProps} from '@/components/Overlay';
import {type Theme, useStyles} from '@/components/theme';
import {useHasOpened} from '@/services/useHasOpened';

export type SlideUpPanelProps = Pick<
  OverlayProps,
  'visible' | 'zIndex' | 'useModal' | 'opacity' | 'onBack'
> & {
  /** Asked to close, by a tap on the mask or the phone's back key; the owner then sets `visible` to false. */
  onClose?: () => void;
  closeOnClickOverlay?: boolean;
  onClickOverlay?: () => void;
  /** The panel has gone down to its end. */
  onAfterClose?: () => void;
  maskStyle?: StyleProp<ViewStyle>;
  /** Rounds the upper corners. */
  round?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const SLIDE = 300;

/** What stays of the page above the highest panel, to be tapped. */
const PAGE_ABOVE = 44;

/**
 * The panel that slides up from the lower edge of the screen, which all bottom panels of the app share. It is never
 * higher than the screen or what the keyboard leaves of it: then those of its children get smaller that can
 * (`flexShrink: 1`).
 */
export const SlideUpPanel = (props: SlideUpPanelProps) =>
  useHasOpened(props.visible) ? <Panel {...props} /> : null;

function Panel({
  visible = false,
  zIndex,
  useModal,
  opacity,
  onBack,
  onClose,
  closeOnClickOverlay = true,
  onClickOverlay,
  onAfterClose,
  maskStyle,
  round = true,
  style,
  children,
}: SlideUpPanelProps) {
  const styles = useStyles(createStyles);
  const position = useRef(new Animated.Value(0)).current;
  const screen = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const [height, setHeight] = useState(0);
  const afterClose = useRef(onAfterClose);
  afterClose.current = onAfterClose;

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: visible ? 1 : 0,
      duration: SLIDE,
      useNativeDriver: onNativeDriver,
    });
    slide.start(({finished}) => {
      if (finished && !visible) afterClose.current?.();
    });
    return () => slide.stop();
  }, [visible, position]);

  function pressMask() {
    if (closeOnClickOverlay) onClose?.();
    onClickOverlay?.();
  }

  const translateY = position.interpolate({inputRange: [0, 1], outputRange: [height || screen.height, 0]});
  const away = position.interpolate({inputRange: [0, 0.99, 1], outputRange: [0, 0, -2 * screen.width]});
  return (
    <Overlay
      visible={visible}
      position="bottom"
      zIndex={zIndex}
      useModal={useModal}
      opacity={opacity}
      style={maskStyle}
      onClick={pressMask}
      onBack={onBack}
    >
      <Animated.View
        // A hidden panel measures 0, which says nothing about its height.
        onLayout={({nativeEvent}) => setHeight(old => nativeEvent.layout.height || old)}
        style={[
          styles.panel,
          {marginTop: PAGE_ABOVE + (insets?.top ?? 0)},
          round && styles.round,
          style,
          {transform: [{translateY}]},
        ]}
      >
        <AboveBottomBar>{children}</AboveBottomBar>
      </Animated.View>
      {/* Until the panel is up, it takes the second of two quick taps, which was meant for the page. */}
      <Animated.View style={[styles.shield, {transform: [{translateX: away}]}]} />
    </Overlay>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    panel: {flexShrink: 1, backgroundColor: colors.card, overflow: 'hidden'},
    round: {borderTopLeftRadius: 16, borderTopRightRadius: 16},
    shield: {position: 'absolute', inset: 0},
  });
