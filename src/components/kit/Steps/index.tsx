import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Icons} from '../Icons';
import {theme} from '../theme';
import {View} from '../View';
import {StepCircle} from './StepCircle';

export type StepsProps = {
  dataSource: {content?: ReactNode}[] | null | undefined;
  /** Position of the current step, held by the page. */
  activeKey?: number;
  /** Position of the current step, when the page holds none. */
  defaultKey?: number;
  size?: 'small' | 'default' | 'large';
  /** Plain dots, or dots with a check mark. */
  type?: 'status' | 'icon';
  /** Laid over the dots of reached steps and over every connector. */
  activeStyle?: StyleProp<ViewStyle & TextStyle>;
  /** Stands in every dot. */
  circleChildren?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Has no effect. */
  isTapActive?: boolean;
};

const tokens = theme.steps;

const SIZES = {
  small: {dot: tokens.smallCircleSize, line: tokens.smallBlockHeight},
  default: {dot: tokens.defaultCircleSize, line: tokens.defaultBlockHeight},
  large: {dot: tokens.largeCircleSize, line: tokens.largeBlockHeight},
};

/** A bar of steps: a dot for each, joined by lines, with its content below. */
export function Steps(props: StepsProps) {
  const {dataSource, activeKey, defaultKey = 0, size = 'default', type = 'status'} = props;
  const {activeStyle, circleChildren, style} = props;
  const current = activeKey ?? defaultKey;
  const {dot, line} = SIZES[size];
  return (
    <View style={style}>
      {dataSource?.map(({content}, position) => {
        const isLast = position === dataSource.length - 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its position.
          <View key={position} style={[styles.step, !isLast && styles.growing]}>
            <View style={styles.top}>
              <View
                style={[
                  styles.dot,
                  {width: dot, height: dot},
                  position <= current && [styles.reached, activeStyle],
                  type === 'icon' && styles.iconDot,
                ]}
              >
                {circleChildren}
                {type === 'icon' && (
                  <Icons
                    name="check"
                    size={20}
                    color={position <= current ? theme.colors.primary : tokens.stepDefaultColor}
                    style={[activeStyle, styles.icon]}
                  />
                )}
              </View>
              {!isLast && (
                <View
                  style={[styles.line, {height: line}, position < current && styles.reached, activeStyle]}
                />
              )}
            </View>
            <View style={styles.content} textStyle={[styles.text, type === 'icon' && styles.centered]}>
              {content}
            </View>
          </View>
        );
      })}
    </View>
  );
}
Steps.StepCircle = StepCircle;

const styles = StyleSheet.create({
  step: {flexDirection: 'column'},
  growing: {flex: 1},
  top: {alignItems: 'center', marginBottom: theme.size.marginSmall},
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: tokens.stepDefaultColor,
  },
  reached: {backgroundColor: tokens.stepActiveColor},
  iconDot: {width: 24, height: 24, backgroundColor: theme.colors.white},
  icon: {width: 20, height: 20, backgroundColor: 'transparent'},
  line: {flex: 1, marginHorizontal: 2, backgroundColor: tokens.stepDefaultColor},
  content: {paddingRight: tokens.contentPadRight},
  text: {fontSize: theme.size.h6, color: theme.colors.font2},
  centered: {textAlign: 'center'},
});
