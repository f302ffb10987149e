/*
 * Draws a white arrow at the page's upper left, placed below the status bar, and hands its taps to
 * `useGoBack`.
 */
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';
import {useGoBack} from './useGoBack';
import {useStatusBarHeight} from './useStatusBarHeight';

/** The way back that floats above a page whose header is not there yet. */
export function BackBtn() {
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  // `useGoBack()` is a hook called inside the props, so no early return may stand before this one.
  return (
    <Tappable
      accessibilityLabel={formatMessage({id: 'common.fanhui'})}
      hitSlop={10}
      onPress={useGoBack()}
      style={[styles.floatingBack, {top: statusBarHeight + 13}]}
    >
      <Icons name="arrowleft" size={24} color="#FFFFFF" />
    </Tappable>
  );
}
