import {isValidElement, type ReactNode, type Ref} from 'react';
import {Animated, type StyleProp, View, type ViewStyle} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {FRAME_GROWTH, science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {BackBtn} from './BackBtn';
import {HeaderButton} from './HeaderButton';
import {HeaderRow} from './HeaderRow';
import {PageStatusBar} from './PageStatusBar';
import createStyles from './styles';
import {useFadingHeader} from './useFadingHeader';
import {useGoBack} from './useGoBack';
import {useStatusBarHeight} from './useStatusBarHeight';

export {BackBtn, HeaderButton, useFadingHeader, useStatusBarHeight};

export type HeaderProps = {
  /** Stands in the middle: a text in bold, an element as it comes. One with `flex: 1` has all the room. */
  title?: ReactNode;
  /** The title has all that the two ends leave instead of standing in the middle. */
  isTitleWide?: boolean;
  /** A `SearchBar` in place of the title. */
  search?: ReactNode;
  hasLeft?: boolean;
  /** Takes the place of the back control; it does not go back by itself. */
  leftRender?: ReactNode;
  /** The look of the back control. With an `onPress` of its own, only that runs. */
  back?: ReactNode;
  /** Runs when the back control has closed the page, for example to load the list beneath anew. */
  onBack?: () => void;
  /** The right end of the header. */
  extraText?: ReactNode;
  /** Leaves room for the phone's status bar. */
  statusBar?: boolean;
  /** Any colour turns the title and the phone's clock white. */
  backgroundColor?: string;
  /** Floats above the page, invisible until `style` gives it an opacity, for example one that follows the scrolling. */
  transparent?: boolean;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

/** The head of a page: the way back, its title, and one action. */
export function Header({
  title = '',
  search,
  isTitleWide = Boolean(search),
  hasLeft = true,
  leftRender,
  back,
  onBack,
  extraText,
  statusBar,
  backgroundColor = '',
  transparent = false,
  style,
  containerStyle,
  ref,
}: HeaderProps) {
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  const isColoured = backgroundColor !== '';
  const hasTextTitle = typeof title === 'string' && !search;
  const fill = isColoured && {backgroundColor};
  const arrow = <Icons name="arrowleft" size={24} color={isColoured ? '#FFFFFF' : science.colors.text} />;

  return (
    <Animated.View
      ref={ref}
      style={[
        styles.header,
        fill,
        statusBar && {paddingTop: statusBarHeight},
        transparent && styles.transparent,
        style,
      ]}
    >
      <PageStatusBar isLight={isColoured} />
      <HeaderRow
        isTitleWide={isTitleWide}
        style={[fill, containerStyle]}
        left={
          hasLeft &&
          (leftRender ?? <BackControl onBack={onBack}>{back === undefined ? arrow : back}</BackControl>)
        }
        right={
          <TextOr maxFontSizeMultiplier={FRAME_GROWTH} style={styles.extra}>
            {extraText}
          </TextOr>
        }
      >
        <View style={hasTextTitle ? styles.textTitle : styles.ownTitle}>
          {search && <View style={[styles.search, !hasLeft && styles.firstSearch]}>{search}</View>}
          {!search && title !== '' && (
            <TextOr
              accessibilityRole="header"
              numberOfLines={2}
              maxFontSizeMultiplier={FRAME_GROWTH}
              style={[styles.title, isColoured && styles.lightTitle]}
            >
              {title}
            </TextOr>
          )}
        </View>
      </HeaderRow>
    </Animated.View>
  );
}

Header.BackBtn = BackBtn;

function BackControl({onBack, children}: {onBack?: () => void; children: ReactNode}) {
  const goBack = useGoBack(onBack);
  if (!children) return null;
  if (isValidElement<{onPress?: unknown}>(children) && children.props.onPress) return children;
  return (
    <Tappable accessibilityLabel={formatMessage({id: 'common.fanhui'})} hitSlop={10} onPress={goBack}>
      {children}
    </Tappable>
  );
}
