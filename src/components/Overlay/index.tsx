import {BlurView} from 'expo-blur';
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {AboveKeyboard} from '@/components/AboveKeyboard';
import {BlockBoundary} from '@/components/BlockBoundary';
import {ModalWindow} from '@/components/ModalWindow';
import {onNativeDriver} from '@/components/nativeDriver';
import {formatMessage} from '@/services/text';
import {useHasOpened} from '@/services/useHasOpened';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {useBackKey} from './useBackKey';

export type OverlayProps = {
  visible?: boolean;
  /** Where the content stands. */
  position?: 'top' | 'center' | 'bottom';
  /** A tap on the mask. */
  onClick?: () => void;
  /** The phone's back key, which otherwise counts as a tap on the mask. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  /** How dark the mask is, 0 to 1. */
  opacity?: number;
  zIndex?: number;
  children?: ReactNode;
  /** Stands above the whole app, tab bar included. Its content is made anew each time it shows. */
  useModal?: boolean;
  /** With `useModal`: stands above the pages that open over its own as well. */
  staysAbove?: boolean;
  /** How long the mask fades, in milliseconds. */
  duration?: number;
  /** Blurs the page behind the mask; 0 leaves it sharp. */
  blurAmount?: number;
};

/**
 * The layer on which popups stand: a dim mask over the page, and their content above it. The content is built when it
 * first shows. While hidden it takes no room and no touches; the content stays as it was left. It keeps clear of the
 * phone's keyboard, and closes when its content fails.
 */
export const Overlay = (props: OverlayProps) => (useHasOpened(props.visible) ? <Layer {...props} /> : null);

function Layer({
  visible: isWanted = false,
  position = 'bottom',
  onClick,
  onBack = onClick,
  style,
  opacity = 0.7,
  zIndex = 100,
  children,
  useModal = false,
  staysAbove = false,
  duration = 300,
  blurAmount = 0,
}: OverlayProps) {
  // A window of its own would stand above the page that covers this one; it waits until the buyer is back.
  const isOnScreen = useIsOnScreen();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed && !isWanted) setHasFailed(false);
  const visible = isWanted && !hasFailed && (isOnScreen || staysAbove || !useModal);
  const fade = useRef(new Animated.Value(0)).current;
  // The layer outlives `visible` until the mask has faded.
  const [isShown, setIsShown] = useState(visible);
  if (visible && !isShown) setIsShown(true);

  useEffect(() => {
    if (!isShown) return;
    const run = Animated.timing(fade, {toValue: visible ? 1 : 0, duration, useNativeDriver: onNativeDriver});
    run.start(({finished}) => {
      if (finished && !visible) setIsShown(false);
    });
    return () => run.stop();
  }, [visible, isShown, duration, fade]);

  useBackKey(visible && !useModal ? onBack : undefined, 'above');

  function closeFailed() {
    if (!isWanted) return;
    setHasFailed(true);
    onBack?.();
  }

  const layer = (
    <>
      {blurAmount > 0 && isShown && (
        <BlurView tint="dark" intensity={Math.min(blurAmount, 100)} style={styles.fill} />
      )}
      <Animated.View style={[styles.fill, {opacity: fade}]}>
        <Pressable
          accessible={onClick !== undefined}
          accessibilityRole={onClick && 'button'}
          accessibilityLabel={onClick && formatMessage({id: 'kit.close'})}
          onPress={visible ? onClick : undefined}
          style={[styles.mask, {backgroundColor: `rgba(0, 0, 0, ${opacity})`}]}
        />
      </Animated.View>
      {/* What fades away takes no second tap. */}
      <AboveKeyboard
        isActive={visible}
        style={[styles.content, styles[position], !visible && styles.leaving]}
      >
        <BlockBoundary of={isWanted} onFail={closeFailed}>
          {children}
        </BlockBoundary>
      </AboveKeyboard>
    </>
  );

  if (useModal) {
    return (
      <ModalWindow visible={isShown} onRequestClose={onBack}>
        <View style={[styles.layer, {zIndex}, style]}>{layer}</View>
      </ModalWindow>
    );
  }
  return (
    <View
      aria-hidden={!visible}
      accessibilityViewIsModal={visible}
      style={[styles.layer, {zIndex}, style, !isShown && styles.hidden]}
    >
      {layer}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
  hidden: {display: 'none'},
  mask: {flex: 1, cursor: 'auto'},
  fill: {position: 'absolute', inset: 0},
  content: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
  leaving: {pointerEvents: 'none'},
  top: {justifyContent: 'flex-start'},
  center: {justifyContent: 'center', alignItems: 'center'},
  bottom: {justifyContent: 'flex-end'},
});
