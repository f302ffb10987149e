import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {useStyles} from '@/components/theme';
import {CellItem, type CellItemProps} from './CellItem';
import createStyles from './styles';

export {CellItem, type CellItemProps};

type Props = {
  /** Thin lines between the rows. */
  border?: boolean;
  /** Title and value swap their looks in every row. */
  transposition?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const isRow = (child: ReactNode): child is ReactElement<CellItemProps> =>
  isValidElement(child) && (child.type as {displayName?: string}).displayName === CellItem.displayName;

/** A white block of rows. */
export function Cell({border = true, transposition = false, customStyle, children}: Props) {
  const styles = useStyles(createStyles);
  // Without the rows that a condition has left out, so that the last one on screen has no line.
  const rows = Children.toArray(children);
  return (
    <View style={[styles.block, customStyle]}>
      {rows.map((row, index) =>
        isRow(row)
          ? cloneElement(row, {
              border: row.props.border ?? (border && index < rows.length - 1),
              transposition,
            })
          : row,
      )}
    </View>
  );
}

Cell.displayName = 'Cell';
Cell.Item = CellItem;
