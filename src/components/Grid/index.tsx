import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {useStyles} from '@/components/theme';
import {cellWidth} from './cellWidth';
import {GridItem, type GridItemProps} from './GridItem';
import createStyles from './styles';

export {cellWidth, GridItem, type GridItemProps};

type Props = {
  column?: number;
  /** The space between cells, in place of the dividers. */
  gutter?: number;
  /** Thin dividers between cells. */
  border?: boolean;
  borderStyle?: ViewStyle['borderStyle'];
  /** "vertical" wraps the cells into rows of `column`, "horizontal" keeps them on one row. */
  direction?: 'vertical' | 'horizontal';
  children?: ReactNode;
};

const isCell = (child: ReactNode): child is ReactElement<GridItemProps> =>
  isValidElement(child) && (child.type as {displayName?: string}).displayName === GridItem.displayName;

/** Cells in columns of one width. */
export function Grid({
  column = 3,
  gutter = 0,
  border = true,
  borderStyle = 'solid',
  direction = 'vertical',
  children,
}: Props) {
  const styles = useStyles(createStyles);
  // Cells that a condition has left out take no place.
  const cells = Children.toArray(children);
  const perRow = direction === 'vertical' ? column : cells.length;
  const hasDividers = border && !gutter;
  const padding = Math.floor(gutter / 2);
  return (
    <View style={[styles.grid, direction === 'vertical' && styles.wrapping, {margin: -padding}]}>
      {cells.map((cell, index) =>
        isCell(cell)
          ? cloneElement(cell, {
              width: cellWidth(perRow),
              borderLeft: hasDividers && index % perRow !== 0,
              borderStyle,
              style: [{padding}, cell.props.style],
            })
          : cell,
      )}
    </View>
  );
}

Grid.Item = GridItem;
