/*
 * Draws one cell, alone or inside a grid, which clones it with a width, divider settings and a
 * padding put before the cell's own style. Content given as children replaces icon and title, and
 * the cell reacts to taps only if it has a handler.
 */
import type {ReactNode} from 'react';
import {type DimensionValue, type StyleProp, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {type IconName, Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type GridItemProps = {
  icon?: IconName;
  iconSize?: number;
  /**
   * An empty value, such as null or false, falls back to the icon named by `icon`.
   */
  customRenderIcon?: ReactNode;
  title?: ReactNode;
  onClick?: () => void;
  /** Set by the grid, like `borderLeft`. */
  width?: DimensionValue;
  /**
   * On unless the grid says otherwise; that turns it off for the first cell of each row.
   */
  borderLeft?: boolean;
  borderTop?: boolean;
  /**
   * Shapes the top border only, since the left divider is a filled view.
   */
  borderStyle?: ViewStyle['borderStyle'];
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Content in place of icon and title. */
  children?: ReactNode;
};

/** One cell: an icon over its title, or content of the page's own. */
export function GridItem({
  icon = 'smileo',
  iconSize = 28,
  customRenderIcon,
  title = formatMessage({id: 'components.grid.title'}),
  onClick,
  width = '100%',
  borderLeft = true,
  borderTop = false,
  borderStyle = 'solid',
  style,
  contentStyle,
  children,
}: GridItemProps) {
  const styles = useStyles(createStyles);
  // `style` comes last, so a width in it wins over the grid's.
  const look: StyleProp<ViewStyle> = [{width}, style];
  const cell = (
    <>
      <View style={[styles.content, borderTop && {borderTopWidth: 1, borderStyle}, contentStyle]}>
        {children === undefined && (
          <>
            <View style={styles.icon}>{customRenderIcon || <Icons name={icon} size={iconSize} />}</View>
            <FrameText style={styles.title}>{title}</FrameText>
          </>
        )}
        <TextOr style={styles.title}>{children}</TextOr>
      </View>
      {borderLeft && <View style={styles.divider} />}
    </>
  );
  if (!onClick) return <View style={look}>{cell}</View>;
  return (
    <Tappable onPress={() => onClick()} style={look}>
      {cell}
    </Tappable>
  );
}

// The grid knows its cells by this name; a child without it is drawn as it is, with no width or
// dividers set.
GridItem.displayName = 'GridItem';
