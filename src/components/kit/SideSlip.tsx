/*
 * Builds a swipeable row on the gesture handler library, plain or set in a rounded card. The card
 * variant draws its content through the plain row, so both share the same thresholds and drag
 * handling. That handling comes from one hook, whose callbacks are told when a drag starts and
 * when the row has settled open or closed.
 */
import type {ReactNode} from 'react';
import {View as NativeView, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import Swipeable, {type SwipeableProps} from 'react-native-gesture-handler/Swipeable';
import {theme} from './theme';
import {useDragIsNoPress} from './useDragIsNoPress';
import {View} from './View';

export type SideSlipProps = SwipeableProps & {children?: ReactNode};

/** A row that uncovers what `renderRightActions` draws when it is dragged to the left. */
function SideSlipRow({children, ...props}: SideSlipProps) {
  // The hook's callbacks are set before the caller's properties are spread, so a caller that
  // passes one of the four swipe handlers replaces the hook's own. With a friction of 2 the row
  // moves half as far as the finger.
  const {content, move, rest} = useDragIsNoPress();
  return (
    <GestureHandlerRootView style={styles.frame}>
      <Swipeable
        friction={2}
        leftThreshold={80}
        rightThreshold={40}
        overshootLeft={false}
        overshootRight={false}
        containerStyle={styles.row}
        onSwipeableOpenStartDrag={move}
        onSwipeableCloseStartDrag={move}
        onSwipeableOpen={rest}
        onSwipeableClose={rest}
        {...props}
      >
        <NativeView ref={content} style={props.childrenContainerStyle as ViewStyle}>
          {children}
        </NativeView>
      </Swipeable>
    </GestureHandlerRootView>
  );
}

export type SideSlipRadiusProps = Omit<SideSlipProps, 'containerStyle'> & {
  radius?: number;
  height?: number;
  /** Ground of the card and of the row. */
  bgColor?: string;
  /**
   * Styles the outer card, not the swipeable row, which always fills its container here.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the style of the row's content. */
  childStyle?: StyleProp<ViewStyle>;
};

/** The same row in a rounded card, which also clips the uncovered actions. */
function SideSlipRadius(props: SideSlipRadiusProps) {
  // The ground colour is needed on the content as well as on the card: the actions lie beneath the
  // content and would show through it while the row is closed.
  const {radius = 8, height = 100, bgColor = '#fff', containerStyle, childStyle, children, ...rest} = props;
  return (
    <View style={[styles.card, {borderRadius: radius, height, backgroundColor: bgColor}, containerStyle]}>
      <SideSlipRow childrenContainerStyle={styles.filled} {...rest} containerStyle={styles.filled}>
        <View style={[styles.content, {backgroundColor: bgColor, borderRadius: radius}, childStyle]}>
          {children}
        </View>
      </SideSlipRow>
    </View>
  );
}

export const SideSlip = Object.assign(SideSlipRow, {SideSlipRadius});

const styles = StyleSheet.create({
  frame: {flexGrow: 0, flexShrink: 1, flexBasis: 'auto', width: '100%'},
  row: {width: '100%'},
  filled: {width: '100%', height: '100%'},
  card: {overflow: 'hidden'},
  content: {height: '100%', padding: theme.size.paddingSmall},
});
