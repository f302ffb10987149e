import {Children, type ComponentType, Fragment, type ReactNode} from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  View as NativeView,
  type StyleProp,
  StyleSheet,
  TouchableHighlight,
  type TouchableHighlightProps,
  type ViewStyle,
} from 'react-native';
import {theme} from './theme';
import {View, type ViewProps} from './View';

export type ListItemProps = Omit<TouchableHighlightProps, 'style' | 'children'> & {
  onLongTap?: () => void;
  /** The touchable element around the row. */
  // biome-ignore lint/suspicious/noExplicitAny: each touchable element has properties of its own.
  Component?: ComponentType<any>;
  ViewComponent?: ComponentType<ViewProps>;
  /** Properties of the row's container. */
  ListContainerProps?: ViewProps;
  topDivider?: boolean;
  bottomDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the row while it is disabled. */
  disabledStyle?: StyleProp<ViewStyle>;
  /** The space between the row's children. */
  pad?: number;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A touchable row whose children stand evenly apart. */
export function ListItem(props: ListItemProps) {
  const {Component = TouchableHighlight, ViewComponent = View, ListContainerProps, pad = 16, ...rest} = props;
  const {
    topDivider,
    bottomDivider,
    containerStyle,
    disabledStyle,
    style: _,
    onLongTap,
    children,
    ...touch
  } = rest;
  const cells = Children.toArray(children);
  return (
    <Component accessibilityRole={touch.onPress ? 'button' : undefined} onLongPress={onLongTap} {...touch}>
      <ViewComponent
        {...ListContainerProps}
        style={[
          styles.row,
          topDivider && styles.top,
          bottomDivider && styles.bottom,
          containerStyle,
          touch.disabled && disabledStyle,
        ]}
      >
        {cells.map((cell, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its position.
          <Fragment key={position}>
            {cell}
            {position < cells.length - 1 && <NativeView style={{paddingLeft: pad}} />}
          </Fragment>
        ))}
      </ViewComponent>
    </Component>
  );
}

type ListContentProps = ViewProps & {
  /** Half as wide, with its content at the right. */
  right?: boolean;
};

const ListContent = ({right, style, ...rest}: ListContentProps) => (
  <View {...rest} style={[styles.content, right && styles.rightContent, style]} />
);

type ListTitleProps = NativeTextProps & {
  /** In the middle of the full width. */
  center?: boolean;
};

const ListTitle = ({center, style, ...rest}: ListTitleProps) => (
  <NativeText {...rest} style={[styles.title, center && styles.centerTitle, style]} />
);

ListItem.ListContent = ListContent;
ListItem.ListTitle = ListTitle;

const styles = StyleSheet.create({
  row: {
    padding: theme.size.paddingMiddle,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.divider,
  },
  top: {borderTopWidth: StyleSheet.hairlineWidth},
  bottom: {borderBottomWidth: StyleSheet.hairlineWidth},
  content: {flex: 1, flexDirection: 'column', justifyContent: 'center', alignItems: 'flex-start'},
  rightContent: {flex: 0.5, alignItems: 'flex-end'},
  title: {backgroundColor: 'transparent', color: theme.colors.font3, fontSize: theme.size.h3},
  centerTitle: {width: '100%', textAlign: 'center'},
});
