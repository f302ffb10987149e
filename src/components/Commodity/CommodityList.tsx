import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {Commodity} from './Commodity';
import type {CommodityProps} from './types';

type Item = Omit<CommodityProps, 'mode'>;

/** Where on an item the tap was. */
export type TapPlace = 'container' | 'button';

type Props<Row extends Item> = {
  /** 1 for a grid of two columns, else rows. */
  theme?: number;
  dataSource?: Row[] | null;
  onClick?: (item: Row, place: TapPlace) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the box around each row. */
  commodityWrapStyle?: StyleProp<ViewStyle>;
  /** Style of the card itself in each row. */
  commodityItemStyle?: StyleProp<ViewStyle>;
};

/** Goods in rows or in a grid. The list is short: it draws all of them. */
export function CommodityList<Row extends Item>({
  theme = 0,
  dataSource,
  onClick,
  containerStyle,
  commodityWrapStyle,
  commodityItemStyle,
}: Props<Row>) {
  const styles = useStyles(createStyles);
  const isGrid = theme === 1;
  return (
    <View style={[styles.list, isGrid && styles.grid, containerStyle]}>
      {dataSource?.map((item, position) => (
        <ListItem
          key={item.id ?? position}
          item={item}
          isGrid={isGrid}
          onClick={onClick as Props<Item>['onClick']}
          style={isGrid ? styles.cell : commodityWrapStyle}
          cardStyle={isGrid ? undefined : commodityItemStyle}
        />
      ))}
    </View>
  );
}

type ItemProps = {
  item: Item;
  isGrid: boolean;
  onClick: Props<Item>['onClick'];
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
};

const ListItem = memo(function ListItem({item, isGrid, onClick, style, cardStyle}: ItemProps) {
  return (
    <Tappable accessibilityRole="link" onPress={() => onClick?.(item, 'container')} style={style}>
      {isGrid ? (
        <Commodity {...item} mode="vertical" />
      ) : (
        <Commodity
          {...item}
          mode="horizontal"
          containerStyle={cardStyle}
          onBuyClick={() => onClick?.(item, 'button')}
        />
      )}
    </Tappable>
  );
});

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    list: {rowGap: 12, marginBottom: margins['margin-l']},
    grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
    cell: {width: '49%'},
  });
