/*
 * Two sort buttons that keep no state of their own: the chosen order is read from the sorting
 * handed in, and a tap passes what sortedBy makes of it to onChange.
 */
import type {FilterItem} from '@/components/GoodsList/filters';
import {SortButton} from '@/components/GoodsList/SortBar';
import {GOODS_SORTS, sortedBy, sortOf} from '@/components/GoodsList/sorts';
import {formatMessage} from '@/services/text';
import {POINTS_COLOR} from '.';

/**
 * These two lines depend on the order of the keys in GOODS_SORTS: of the price keys, the first
 * shows the arrow down and the second the arrow up.
 */
const [BY_SALES] = GOODS_SORTS.sales.keys;
const [DEAREST_FIRST, CHEAPEST_FIRST] = GOODS_SORTS.price.keys;

type Props = {sorting: FilterItem[]; onChange: (sorting: FilterItem[]) => void};

/** The orders of goods for points: by how many are gone, and by their points, up or down. */
export function PointsSorts({sorting, onChange}: Props) {
  const order = sortOf(sorting);
  return (
    <>
      <SortButton
        color={POINTS_COLOR}
        label={formatMessage({id: 'shop.other.sell'})}
        isChosen={order === BY_SALES}
        onPress={() => onChange(sortedBy(sorting, 'sales'))}
      />
      <SortButton
        color={POINTS_COLOR}
        label={formatMessage({id: 'shop.integral.need'})}
        isChosen={order === DEAREST_FIRST || order === CHEAPEST_FIRST}
        direction={order === CHEAPEST_FIRST ? 'up' : order === DEAREST_FIRST ? 'down' : 'none'}
        onPress={() => onChange(sortedBy(sorting, 'price'))}
      />
    </>
  );
}
